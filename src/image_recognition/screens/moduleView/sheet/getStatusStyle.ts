import { ModuleValidationStatusType } from '@/image_recognition/screens/moduleView/sheet/ModuleValidationStatusType';
import { Color } from '@/ui/theme/Color';

interface StatusStyle {
  backgroundColor: string;
  borderColor: string;
  /** The colour of the icon and the title. */
  color: string;
}

const STYLES: Record<ModuleValidationStatusType, StatusStyle> = {
  [ModuleValidationStatusType.CRITICAL]: {
    backgroundColor: Color.RED_50,
    borderColor: Color.RED_200,
    color: Color.RED_800,
  },
  [ModuleValidationStatusType.WARNING]: {
    backgroundColor: Color.YELLOW_50,
    borderColor: Color.YELLOW_200,
    color: Color.YELLOW_800,
  },
  [ModuleValidationStatusType.SUCCESS]: {
    backgroundColor: Color.GREEN_50,
    borderColor: Color.GREEN_200,
    color: Color.GREEN_800,
  },
};

export const getStatusStyle = (status: ModuleValidationStatusType): StatusStyle => STYLES[status];
