/** How point of sale 7 sells; the others have sent no figures yet. */
export const selloutInformation = {
  lastSalesDate: '2024-03-05',
  indicators: [
    { order: 1, description: 'Average ticket', value: '$12.50' },
    { order: 2, description: 'Revenue of the week', value: 'R$10' },
    { order: 3, description: 'Change to the week before', value: '-5%' },
    { order: 4, description: 'Products without stock', value: 3 },
  ],
};
