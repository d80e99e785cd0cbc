import type { ComponentType, ReactNode } from 'react';
import { i18n } from '@/i18n/i18n';
import { Resources } from '@/i18n/Resources';
import type { IconProps } from '@/ui/icons/IconProps';
import { CubeIcon, CurrencyDollarIcon, RocketIcon } from '@/ui/icons/IconsIndex';

/** The reasons for which the sell-out service raises an alert about a product. */
export const AlertCategory = {
  STOCK: 'STOCK',
  LOST_SALE: 'LOST_SALE',
  BIGGEST_SALE: 'BIGGEST_SALE',
} as const;

interface Look {
  tag: string;
  title: string;
  description: string;
  Icon: ComponentType<IconProps>;
}

const looks = new Map<string, Look>([
  [
    AlertCategory.STOCK,
    {
      tag: Resources.SMART_TASKS_ALERT_STOCK,
      title: Resources.SMART_TASKS_ALERT_STOCK_TITLE,
      description: Resources.SMART_TASKS_ALERT_STOCK_DESCRIPTION,
      Icon: CubeIcon,
    },
  ],
  [
    AlertCategory.LOST_SALE,
    {
      tag: Resources.SMART_TASKS_ALERT_LOST_SALE,
      title: Resources.SMART_TASKS_ALERT_LOST_SALE_TITLE,
      description: Resources.SMART_TASKS_ALERT_LOST_SALE_DESCRIPTION,
      Icon: CurrencyDollarIcon,
    },
  ],
  [
    AlertCategory.BIGGEST_SALE,
    {
      tag: Resources.SMART_TASKS_ALERT_BIGGEST_SALE,
      title: Resources.SMART_TASKS_ALERT_BIGGEST_SALE_TITLE,
      description: Resources.SMART_TASKS_ALERT_BIGGEST_SALE_DESCRIPTION,
      Icon: RocketIcon,
    },
  ],
]);

export function getCategoryTitle(category: string): string | undefined {
  const look = looks.get(category);
  return look && i18n.t(look.tag);
}

/** The texts of the alert sheet; none for a category that is newer than this version of the app. */
export function getAlertItemText(category: string): { title?: string; description?: string } {
  const look = looks.get(category);
  return look ? { title: i18n.t(look.title), description: i18n.t(look.description) } : {};
}

export function getCategoryIcon(category: string, size: number, color: string): ReactNode {
  const Icon = looks.get(category)?.Icon;
  return Icon && <Icon width={size} height={size} color={color} />;
}
