export interface Banner {
  bannerId: number;
  bannerName: string;
  chainId: number;
  chainName: string;
  typeName: string;
  channelName: string;
  /** The banner's rating; absent before the first one. */
  profileName?: string;
}

/** The store brands of the sample shops. */
export const banners: Banner[] = [
  {
    bannerId: 1,
    bannerName: 'Boa Compra',
    chainId: 1,
    chainName: 'Grupo Boa Compra',
    typeName: 'Supermarket',
    channelName: 'Self-service',
    profileName: 'Gold',
  },
  {
    bannerId: 2,
    bannerName: 'Boa Compra Atacado',
    chainId: 1,
    chainName: 'Grupo Boa Compra',
    typeName: 'Cash and carry',
    channelName: 'Wholesale',
    profileName: 'Gold',
  },
  {
    bannerId: 3,
    bannerName: 'Farmácia Vida Nova',
    chainId: 2,
    chainName: 'Rede Vida Nova',
    typeName: 'Pharmacy',
    channelName: 'Pharma',
    profileName: 'Silver',
  },
  {
    bannerId: 4,
    bannerName: 'Empório do Bairro',
    chainId: 3,
    chainName: 'Independentes',
    typeName: 'Grocery',
    channelName: 'Traditional',
  },
  {
    bannerId: 5,
    bannerName: 'Posto Rápido',
    chainId: 4,
    chainName: 'Rápido Conveniência',
    typeName: 'Convenience store',
    channelName: 'Self-service',
    profileName: 'Bronze',
  },
];
