import { Resources } from '@/i18n/Resources';
import { Spacing } from '@/ui/theme/Spacing';

export const tabKeys = { BASIC: '1', GEOGRAPHIC: '2' } as const;

export const tabGap = Spacing.EXTRA_SMALL / 2;

/** The filter screen's tabs; each `title` is a translation key. */
export const POS_LISTING_TABS = [
  { key: tabKeys.BASIC, index: 0, notification: false, title: Resources.POS_LIST_TAB_BASIC },
  {
    key: tabKeys.GEOGRAPHIC,
    index: 1,
    notification: false,
    title: Resources.POS_LIST_TAB_GEOGRAPHIC,
  },
];

export const getTabWithNotifications = (basic: boolean, geographic: boolean) =>
  POS_LISTING_TABS.map((tab) => ({
    ...tab,
    notification: tab.key === tabKeys.BASIC ? basic : geographic,
  }));
