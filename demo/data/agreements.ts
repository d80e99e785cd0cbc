import { getDay } from './perfectStore/scoreDays';
import { shops } from './shops';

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
  documents: { id: number; file_name: string }[];
  /** The agreement's details, each with the host's surveys about it. */
  taskGroups: TaskGroup[];
}

interface TaskGroup {
  id: number;
  agreement_subtype_description: string;
  surveys: { survey_id: number; survey_label?: string }[];
}

const orangeJuice = { sku_id: 9001, sku_name: 'Orange juice 1 l' };
const grapeJuice = { sku_id: 9002, sku_name: 'Grape juice 1 l' };
const coconutWater = { sku_id: 9003, sku_name: 'Coconut water 330 ml' };

export const campaigns: Campaign[] = [
  {
    id: 301,
    campaign_name: 'Summer refreshment',
    type_agreement: 'Extra points',
    startDate: getDay(40),
    endDate: getDay(-50),
    contact_name: 'Carla Menezes',
    contact_email: 'carla.menezes@azul.example',
    contact_phone: '+55 (11) 4002-1007',
    details: [
      {
        subTypeId: 41,
        subTypeName: 'Gondola end',
        brands: ['Pomar'],
        skus: [orangeJuice, grapeJuice],
      },
      { subTypeId: 42, subTypeName: 'Checkout cooler', brands: ['Pomar'], skus: [coconutWater] },
    ],
    documents: [
      { id: 71, file_name: 'contract.pdf' },
      { id: 72, file_name: 'placement.pdf' },
    ],
    taskGroups: [
      {
        id: 4100,
        agreement_subtype_description: 'Gondola end',
        surveys: [
          { survey_id: 501 },
          { survey_id: 502, survey_label: 'Price tags of the gondola end' },
          { survey_id: 503 },
        ],
      },
      {
        id: 4200,
        agreement_subtype_description: 'Checkout cooler',
        surveys: [{ survey_id: 504 }],
      },
    ],
  },
  {
    id: 302,
    campaign_name: 'Shelf share all year',
    type_agreement: 'Share of shelf',
    startDate: getDay(120),
    details: [],
    documents: [{ id: 73, file_name: 'contract.pdf' }],
    taskGroups: [],
  },
];

/** The campaigns by the survey category that holds their tasks. */
export const campaignOfSurveyCategory: Record<string, Campaign> = {
  5: campaigns[0],
  6: campaigns[1],
};

/** The campaigns of each point of sale. */
export const posWithAgreements = [
  { shop: shops[0], campaignIds: [301, 302] },
  { shop: shops[1], campaignIds: [302] },
].map(({ shop, campaignIds }) => ({
  pdvId: shop.id,
  pdvName: shop.name,
  agreements: campaigns
    .filter(({ id }) => campaignIds.includes(id))
    .map(({ id, campaign_name, type_agreement, startDate, endDate }) => ({
      id,
      campaign_name,
      type_agreement,
      startDate,
      endDate,
    })),
}));
