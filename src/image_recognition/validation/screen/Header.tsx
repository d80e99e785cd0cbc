import { memo, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { useLayoutStyles } from '@/image_recognition/validation/layout/useLayoutStyles';
import { styles } from '@/image_recognition/validation/screen/Header.styles';
import { Tooltip } from '@/ui/components/Tooltip';
import { Touchable } from '@/ui/components/Touchable';
import { Inventory } from '@/ui/icons/IconsIndex';
import { Color } from '@/ui/theme/Color';
import { BodyLargeText, BodyText, Headline6Text } from '@/ui/typography/TypographyIndex';

/** Shows which form the photos are for, and how to take them. */
export const Header = memo(function Header({ formName }: { formName: string }) {
  const { t } = useTranslation();
  const { height } = useLayoutStyles().headerStyles;
  const [isNameOpen, setIsNameOpen] = useState(false);

  return (
    <View style={[styles.header, { minHeight: height }]}>
      <Tooltip
        isVisible={isNameOpen}
        content={formName}
        placement="bottom"
        style={styles.chipPlace}
        onClose={() => setIsNameOpen(false)}
      >
        <Touchable
          accessibilityRole="button"
          accessibilityState={{ expanded: isNameOpen }}
          hitSlop={10}
          style={styles.chip}
          onPress={() => setIsNameOpen(true)}
        >
          <Inventory width={16} height={16} color={Color.BLUE_900} style={styles.icon} />
          <View style={styles.formName}>
            <BodyLargeText numberOfLines={1} color={Color.BLUE_900}>
              {formName}
            </BodyLargeText>
          </View>
        </Touchable>
      </Tooltip>
      <Headline6Text color={Color.BLACK_900}>{t(Resources.RI_MESSAGE_SEND_PICTURE)}</Headline6Text>
      <BodyText color={Color.BLACK_900}>
        {t(Resources.RI_KEEP_TAKING_PHOTOS_SHELF_MODULES)}
      </BodyText>
    </View>
  );
});
