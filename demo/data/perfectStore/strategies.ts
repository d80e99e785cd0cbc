export interface Condition {
  name: string;
  points: number;
  /** For how many days the condition has been fulfilled; absent when it never was. */
  fulfilledSince?: number;
  expected: string;
  actual: string;
  /** The value found before the condition was fulfilled. */
  before?: string;
  /** The condition's group of products within a compound criterion. */
  group?: string;
}

export interface Criterion {
  id: number;
  name: string;
  conditions: Condition[];
}

export interface Pillar {
  id: number;
  name: string;
  criteria: Criterion[];
  /** The bonus for a pillar that has all of its points. */
  bonusPoints?: number;
}

export interface Strategy {
  id: number;
  name: string;
  pillars: Pillar[];
  consolidationEnabled?: boolean;
  /** Hints on how the shop can improve its score. */
  hints?: string[];
  /** Whether the strategy has consolidated scores, but no daily ones. */
  isOnlyConsolidated?: boolean;
  /** Whether requests for the strategy's details fail. */
  isBroken?: boolean;
}

const availability: Pillar = {
  id: 901,
  name: 'Availability',
  criteria: [
    {
      id: 9011,
      name: 'Juices on the shelf',
      conditions: [
        {
          name: 'Orange juice 1 l',
          points: 10,
          fulfilledSince: 420,
          expected: 'Present',
          actual: 'Present',
          before: 'Absent',
        },
        {
          name: 'Grape juice 1 l',
          points: 10,
          fulfilledSince: 45,
          expected: 'Present',
          actual: 'Present',
          before: 'Absent',
        },
        { name: 'Mango juice 1 l', points: 10, expected: 'Present', actual: 'Absent' },
      ],
    },
    {
      id: 9012,
      name: 'Soft drinks on the shelf',
      conditions: [
        {
          name: 'Cola 2 l',
          points: 10,
          fulfilledSince: 9,
          expected: 'Present',
          actual: 'Present',
          before: 'Absent',
        },
      ],
    },
  ],
};

const shelfShare: Pillar = {
  id: 902,
  name: 'Shelf share',
  bonusPoints: 5,
  criteria: [
    {
      id: 9021,
      name: 'Share of the juices',
      conditions: [
        {
          name: 'At least 40 % of the shelf',
          points: 20,
          fulfilledSince: 16,
          expected: '40 %',
          actual: '43 %',
          before: '31 %',
        },
      ],
    },
  ],
};

const price: Pillar = {
  id: 903,
  name: 'Price',
  criteria: [
    {
      id: 9031,
      name: 'Within the price range',
      conditions: [
        {
          name: 'Orange juice 1 l',
          points: 10,
          fulfilledSince: 70,
          expected: 'R$ 8,00 to R$ 10,00',
          actual: 'R$ 9,49',
          before: 'R$ 10,90',
          group: 'Juices',
        },
        {
          name: 'Grape juice 1 l',
          points: 10,
          expected: 'R$ 8,00 to R$ 9,50',
          actual: 'R$ 9,99',
          group: 'Juices',
        },
        {
          name: 'Cola 2 l',
          points: 20,
          fulfilledSince: 2,
          expected: 'Up to R$ 9,00',
          actual: 'R$ 8,79',
          before: 'R$ 9,90',
          group: 'Soft drinks',
        },
      ],
    },
  ],
};

const cooler: Pillar = {
  id: 1201,
  name: 'Cooler',
  criteria: [
    {
      id: 12011,
      name: 'Order in the cooler',
      conditions: [
        {
          name: 'Water on the lowest shelf',
          points: 7.5,
          fulfilledSince: 30,
          expected: 'Yes',
          actual: 'Yes',
          before: 'No',
        },
        {
          name: 'Labels to the front',
          points: 7.5,
          fulfilledSince: 1,
          expected: 'Yes',
          actual: 'Yes',
          before: 'No',
        },
      ],
    },
  ],
};

const stickers: Pillar = {
  id: 1202,
  name: 'Stickers and signs',
  criteria: [
    {
      id: 12021,
      name: 'Signs at the cooler',
      conditions: [
        {
          name: 'Door sticker',
          points: 5,
          fulfilledSince: 90,
          expected: 'Yes',
          actual: 'Yes',
          before: 'No',
        },
        { name: 'Price rail', points: 5, expected: 'Yes', actual: 'No' },
      ],
    },
  ],
};

const display = (id: number, fulfilledSince?: number): Pillar => ({
  id,
  name: 'Displays',
  criteria: [
    {
      id: id * 10 + 1,
      name: 'Display at the entrance',
      conditions: [
        {
          name: 'Stands where it was agreed',
          points: 30,
          fulfilledSince,
          expected: 'Yes',
          actual: fulfilledSince === undefined ? 'No' : 'Yes',
          before: 'No',
        },
        {
          name: 'Is filled',
          points: 20,
          fulfilledSince: 25,
          expected: 'Yes',
          actual: 'Yes',
          before: 'No',
        },
      ],
    },
  ],
});

/** The strategies by which shops are scored, in the engine's order. */
export const strategies: Strategy[] = [
  {
    id: 9,
    name: 'Perfect juice shelf',
    pillars: [availability, shelfShare, price],
    hints: [
      'Order mango juice today: it is missing, and two of three customers ask for it at the weekend.',
      'Grape juice costs more than agreed. Talk to the manager about the price on the label.',
      'Put the cola beside the juices, where the shelf share can still grow.',
    ],
  },
  {
    id: 12,
    name: 'Cold drinks',
    pillars: [cooler, stickers],
    consolidationEnabled: true,
  },
  { id: 15, name: 'Summer campaign at the entrance', pillars: [display(1501)] },
  { id: 18, name: 'Store brands', pillars: [display(1801, 200)] },
  {
    id: 21,
    name: 'Quarter of the coolers',
    pillars: [cooler],
    consolidationEnabled: true,
    isOnlyConsolidated: true,
  },
  {
    id: 24,
    name: 'Checkout area',
    pillars: [display(2401, 3)],
    consolidationEnabled: true,
    isBroken: true,
  },
  { id: 27, name: 'Assortment of last year [hide]', pillars: [display(2701)] },
  { id: 30, name: 'Spring campaign, without scores yet', pillars: [] },
];

/** Employees with different scores: each has those from `daysBehind` days before the last visit. */
export const scoredEmployees = [
  { id: 34, name: 'Ana Souza', daysBehind: 0 },
  { id: 35, name: 'Bruno Lima', daysBehind: 8 },
  { id: 36, name: 'Carla Dias', daysBehind: 40 },
];

/** Sets each shop back by up to 48 days, so that the shops have different scores. */
export const getStrategyAtShop = (strategy: Strategy, posId: number): Strategy => ({
  ...strategy,
  pillars: strategy.pillars.map((pillar) => ({
    ...pillar,
    criteria: pillar.criteria.map((criterion) => ({
      ...criterion,
      conditions: criterion.conditions.map((condition) => ({
        ...condition,
        fulfilledSince: (condition.fulfilledSince ?? -1) - 8 * (posId % 7),
      })),
    })),
  })),
});

export const standings = [
  { id: 1, name: 'Critical', labelMobile: null, color: '#FC4949', start: 0, end: 40 },
  { id: 2, name: 'Warning', labelMobile: null, color: '#E7A80D', start: 40, end: 80 },
  { id: 3, name: 'Perfect', labelMobile: null, color: '#2EA75F', start: 80, end: 100 },
];
