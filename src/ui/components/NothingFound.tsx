import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { SubtitleSmallText } from '@/ui/typography/TypographyIndex';

/** Shown in place of a list's entries when the search, or else a filter, leaves none. */
export function NothingFound({ searchValue }: { searchValue?: string }) {
  const { t } = useTranslation();
  return (
    <View style={styles.notice}>
      <SubtitleSmallText align="center" color={Color.BLACK_400}>
        {searchValue
          ? `${t(Resources.SMART_TASKS_SEARCH_NOT_FOUND)} \n"${searchValue}"`
          : t(Resources.SMART_TASKS_EMPTY_STATE_TITLE)}
      </SubtitleSmallText>
    </View>
  );
}

const styles = StyleSheet.create({
  notice: { marginTop: Spacing.LARGE, marginHorizontal: Spacing.MEDIUM },
});
