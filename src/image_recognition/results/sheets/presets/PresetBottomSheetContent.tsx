import type { TFunction } from 'i18next';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { ResultScreenTestIds } from '@/image_recognition/components/testIds';
import { PresetOption } from '@/image_recognition/results/sheets/presets/PresetOption';
import {
  PRESET_OPTIONS_ICONS,
  PRESET_OPTIONS_LIST,
} from '@/image_recognition/results/sheets/presets/presetOptions';
import { SheetOption } from '@/image_recognition/results/sheets/SheetOption';
import { resultScreenList } from '@/image_recognition/state/signals/resultSignals';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { ThemeFonts } from '@/ui/theme/ThemeFonts';
import { CustomText } from '@/ui/typography/TypographyIndex';

/** Functions that open the further choices of an option. */
export type PresetChildren = Partial<Record<PresetOption, () => void>>;

const getPresetBadge = (option: PresetOption, t: TFunction): string | undefined =>
  option === PresetOption.CATEGORY ? t(Resources.RI_CAMERA_BADGE_NEW) : undefined;

/** The category filter is hidden if no product has a category. */
const shouldRenderPreset = (option: PresetOption): boolean =>
  option !== PresetOption.CATEGORY ||
  resultScreenList.get().some(({ categoryId }) => categoryId != null);

interface PresetBottomSheetContentProps {
  activePresets: readonly string[];
  presetChildren: PresetChildren;
  onPress: (option: PresetOption) => void;
}

export function PresetBottomSheetContent({
  activePresets,
  presetChildren,
  onPress,
}: PresetBottomSheetContentProps) {
  const { t } = useTranslation();
  return (
    <View testID={ResultScreenTestIds.presetBottomSheetContent}>
      {PRESET_OPTIONS_LIST.filter(({ id }) => shouldRenderPreset(id)).map(({ id, title }) => {
        const Icon = PRESET_OPTIONS_ICONS[id];
        const badge = getPresetBadge(id, t);
        return (
          <SheetOption
            key={id}
            testID={ResultScreenTestIds.presetBottomSheetOption(id)}
            Icon={<Icon />}
            title={t(title)}
            badge={badge && <CustomText style={styles.badge}>{badge}</CustomText>}
            isSelected={activePresets.includes(id)}
            hasChildren={!!presetChildren[id]}
            onPress={() => onPress(id)}
          />
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    paddingHorizontal: Spacing.SMALL,
    borderRadius: 10,
    overflow: 'hidden',
    fontFamily: ThemeFonts.OPEN_SANS_BOLD,
    fontSize: 11,
    lineHeight: 20,
    color: Color.BLUE_600,
    backgroundColor: Color.BLUE_100,
  },
});
