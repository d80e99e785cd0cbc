import type { TFunction } from 'i18next';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { ModuleMetadataBarTestIds } from '@/image_recognition/components/testIds';
import type { PhotoMode } from '@/image_recognition/state/enums/modules';
import { Calendar, CameraButtonOutlineIcon } from '@/ui/icons/IconsIndex';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { BodySmallInvertText } from '@/ui/typography/TypographyIndex';

interface ModuleMetadataBarProps {
  type: PhotoMode;
  moduleIndex: number;
  /** The time of day when the module was photographed. */
  capturedAt: string;
}

const LABELS: Record<PhotoMode, string> = {
  SUFFICIENT: Resources.RI_CAMERA_PROTOCOL_SINGLE,
  INSUFFICIENT: Resources.RI_CAMERA_PROTOCOL_STITCH,
  HORIZONTAL: Resources.RI_CAMERA_MODE_LIST_CHEST_FREEZER,
};

const getPhotoModeLabel = (mode: PhotoMode, t: TFunction): string => t(LABELS[mode]);

const iconSize = { width: 18, height: 18 };

export function ModuleMetadataBar({ type, moduleIndex, capturedAt }: ModuleMetadataBarProps) {
  const { t } = useTranslation();
  return (
    <View testID={ModuleMetadataBarTestIds.container} style={styles.bar}>
      <View testID={ModuleMetadataBarTestIds.moduleType} style={styles.pill}>
        <CameraButtonOutlineIcon {...iconSize} color={Color.BLACK_600} />
        <BodySmallInvertText color={Color.BLACK_600}>
          {getPhotoModeLabel(type, t)}
        </BodySmallInvertText>
      </View>
      <View style={styles.index}>
        <BodySmallInvertText
          testID={ModuleMetadataBarTestIds.moduleIndex}
          align="center"
          color={Color.BLACK_600}
        >
          {`${t(Resources.RI_MODULE)} ${moduleIndex}`}
        </BodySmallInvertText>
      </View>
      <View testID={ModuleMetadataBarTestIds.capturedAt} style={styles.pill}>
        <Calendar {...iconSize} color={Color.BLACK_600} />
        <BodySmallInvertText color={Color.BLACK_600}>{capturedAt}</BodySmallInvertText>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.SMALL,
    padding: Spacing.MEDIUM,
    borderBottomWidth: 1,
    borderBottomColor: Color.OFF_WHITE_GRAY,
  },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.EXTRA_SMALL,
    paddingVertical: Spacing.EXTRA_SMALL,
    paddingHorizontal: Spacing.SMALL,
    borderRadius: 50,
    backgroundColor: Color.SMOKE_WHITE,
  },
  index: { flex: 1 },
});
