import type { BadgeVariant } from '@/ui/tokens/components/Badge/Badge.styles';
import type { TokenTheme } from '@/ui/tokens/foundation/createTokenTheme';
import {
  AlertTriangleIcon,
  CheckCircleIcon,
  InfoCircleIcon,
  XCircleIcon,
} from '@/ui/tokens/icons/lineIcons';

interface TypeLook {
  Icon: typeof InfoCircleIcon;
  iconColor: string;
  circleColor: keyof TokenTheme['colors'];
  /** The look of the alert line. Types without this never show that line. */
  alertVariant?: BadgeVariant;
}

const selection: TypeLook = {
  Icon: InfoCircleIcon,
  iconColor: '#717680',
  circleColor: 'backgroundBrandSecondary',
};

const types = {
  Confirmation: {
    Icon: CheckCircleIcon,
    iconColor: '#4284E3',
    circleColor: 'backgroundBrandSecondary',
    alertVariant: 'brand',
  },
  Info: { Icon: InfoCircleIcon, iconColor: '#717680', circleColor: 'backgroundTertiary' },
  Error: {
    Icon: XCircleIcon,
    iconColor: '#D92D20',
    circleColor: 'backgroundErrorSecondary',
    alertVariant: 'error',
  },
  Alert: {
    Icon: AlertTriangleIcon,
    iconColor: '#DC6803',
    circleColor: 'backgroundWarningSecondary',
    alertVariant: 'warning',
  },
  'Card selection': selection,
  'Checkbox Dropdown': selection,
  'Radius Dropdown': selection,
} satisfies Record<string, TypeLook>;

export type SheetType = keyof typeof types;

export const sheetTypes: Record<SheetType, TypeLook> = types;
