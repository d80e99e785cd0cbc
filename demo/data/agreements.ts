import { shops } from './shops';

const year = new Date().getFullYear();

interface Campaign {
  id: number;
  campaign_name: string;
  type_agreement: string;
  startDate: string;
  endDate?: string;
  contact_name?: string;
  contact_email?: string;
  contact_phone?: string;
  details: object[];
}

const orangeJuice = { sku_id: 9001, sku_name: 'Orange juice 1 l' };
const grapeJuice = { sku_id: 9002, sku_name: 'Grape juice 1 l' };
const coconutWater = { sku_id: 9003, sku_name: 'Coconut water 330 ml' };

export const campaigns: Campaign[] = [
  {
    id: 301,
    campaign_name: 'Summer refreshment',
    type_agreement: 'Extra points',
    startDate: `${year}-01-15`,
    endDate: `${year}-03-31`,
    contact_name: 'Carla Menezes',
    contact_email: 'carla.menezes@azul.example',
    contact_phone: '+55 (11) 4002-1007',
    details: [
      {
        subTypeId: 41,
        subTypeName: 'Gondola end',
        brands: ['Laranjal', 'Vale Verde'],
        skus: [orangeJuice, grapeJuice],
      },
      { subTypeId: 42, subTypeName: 'Checkout cooler', brands: ['Praiano'], skus: [coconutWater] },
    ],
  },
  {
    id: 302,
    campaign_name: 'Shelf share 2nd half-year',
    type_agreement: 'Share of shelf',
    startDate: `${year}-07-01`,
    details: [],
  },
];

/** Which campaigns hold where. */
export const posWithAgreements = [
  { shop: shops[0], campaignIds: [301, 302] },
  { shop: shops[1], campaignIds: [302] },
].map(({ shop, campaignIds }) => ({
  pdvId: shop.id,
  pdvName: shop.name,
  agreements: campaigns
    .filter(({ id }) => campaignIds.includes(id))
    .map(({ details: _, ...agreement }) => agreement),
}));
