import { TeamFilterCriteria } from '@/point_of_sale/storeHub/storeHubEnums';
import { drawIcon } from '@/ui/icons/drawIcon';

const one = 'M8.5 7a3.5 3.5 0 1 0 7 0a3.5 3.5 0 1 0 -7 0ZM5 20V18.5A7 7 0 0 1 19 18.5V20Z';
const many =
  'M9.5 7a2.5 2.5 0 1 0 5 0a2.5 2.5 0 1 0 -5 0ZM7 18V16.5A5 5 0 0 1 17 16.5V18ZM3 9.5a1.8 1.8 0 1 0 3.6 0a1.8 1.8 0 1 0 -3.6 0ZM17.4 9.5a1.8 1.8 0 1 0 3.6 0a1.8 1.8 0 1 0 -3.6 0ZM1.5 18V16.8A3.3 3.3 0 0 1 4.5 13.5V18ZM22.5 18V16.8A3.3 3.3 0 0 0 19.5 13.5V18Z';

const draw = (shape: string) => ({
  plain: drawIcon({ lines: [shape], lineWidth: 1.3 }),
  selected: drawIcon({ fill: shape, lines: [shape], lineWidth: 1.3 }),
});

export const teamPictograms = {
  [TeamFilterCriteria.ALL_TEAMS]: draw(many),
  [TeamFilterCriteria.MY_TEAM]: draw(one),
};
