import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { CheckboxGroup } from '@/image_recognition/results/details/size/CheckboxGroup';
import type { SizeFields } from '@/image_recognition/results/details/size/SizeFields';
import {
  getShownGroups,
  PALLET,
  SHELF,
  TOTAL,
  type SizeGroup,
} from '@/image_recognition/results/details/size/sizeGroups';
import { VGap } from '@/ui/components/VGap';
import { Color } from '@/ui/theme/Color';
import { SubtitleSmallText } from '@/ui/typography/TypographyIndex';

interface ProductSizeProps {
  visible: boolean;
  fields: SizeFields;
  /** Called when the promoter uses any of the inputs. */
  onTapParent: () => void;
  onChange: (group: SizeGroup, isChecked: boolean) => void;
}

const TITLES = new Map([
  [SHELF, Resources.RI_SHELFS_FIELD_LABEL],
  [PALLET, Resources.RI_PALLETS_FIELD_LABEL],
  [TOTAL, Resources.RI_TOTAL_FIELD_LABEL],
]);

/** The part of the form that says where a product stands and how much space it takes. */
export function ProductSize({ visible, fields, onTapParent, onChange }: ProductSizeProps) {
  const { t } = useTranslation();
  const groups = getShownGroups((name) => fields[name].visible);
  if (!visible || groups.length === 0) return null;

  return (
    <View onFocus={onTapParent}>
      <SubtitleSmallText color={Color.BLACK_900}>
        {t(Resources.RI_SPACE_FIELD_LABEL)}
      </SubtitleSmallText>
      <VGap medium />
      {groups.map((group) => (
        <CheckboxGroup
          key={group.presence}
          title={t(TITLES.get(group)!)}
          group={group}
          fields={fields}
          onCheckboxChange={(isChecked) => {
            onTapParent();
            onChange(group, isChecked);
          }}
        />
      ))}
    </View>
  );
}
