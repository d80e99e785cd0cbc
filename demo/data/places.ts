export interface Place {
  cityId: number;
  cityName: string;
  regional: string;
  macroRegional: string;
  latitude: number;
  longitude: number;
  neighborhoods: string[];
}

/** The neighbourhoods of the sample shops. */
export const places: Place[] = [
  {
    cityId: 101,
    cityName: 'São Paulo',
    regional: 'São Paulo',
    macroRegional: 'Sudeste',
    latitude: -23.55,
    longitude: -46.63,
    neighborhoods: ['Moema', 'Lapa', 'Tatuapé', 'Pinheiros', 'Santana'],
  },
  {
    cityId: 102,
    cityName: 'Campinas',
    regional: 'Interior Paulista',
    macroRegional: 'Sudeste',
    latitude: -22.9,
    longitude: -47.06,
    neighborhoods: ['Cambuí', 'Taquaral', 'Barão Geraldo'],
  },
  {
    cityId: 103,
    cityName: 'Rio de Janeiro',
    regional: 'Rio de Janeiro',
    macroRegional: 'Sudeste',
    latitude: -22.91,
    longitude: -43.17,
    neighborhoods: ['Tijuca', 'Botafogo', 'Méier', 'Barra da Tijuca'],
  },
  {
    cityId: 104,
    cityName: 'Belo Horizonte',
    regional: 'Minas Gerais',
    macroRegional: 'Sudeste',
    latitude: -19.92,
    longitude: -43.94,
    neighborhoods: ['Savassi', 'Pampulha', 'Lourdes'],
  },
  {
    cityId: 105,
    cityName: 'Curitiba',
    regional: 'Paraná',
    macroRegional: 'Sul',
    latitude: -25.43,
    longitude: -49.27,
    neighborhoods: ['Batel', 'Água Verde', 'Portão'],
  },
  {
    cityId: 106,
    cityName: 'Porto Alegre',
    regional: 'Rio Grande do Sul',
    macroRegional: 'Sul',
    latitude: -30.03,
    longitude: -51.22,
    neighborhoods: ['Moinhos de Vento', 'Menino Deus'],
  },
  {
    cityId: 107,
    cityName: 'Recife',
    regional: 'Pernambuco',
    macroRegional: 'Nordeste',
    latitude: -8.05,
    longitude: -34.9,
    neighborhoods: ['Boa Viagem', 'Casa Forte', 'Espinheiro'],
  },
  {
    cityId: 108,
    cityName: 'Salvador',
    regional: 'Bahia',
    macroRegional: 'Nordeste',
    latitude: -12.97,
    longitude: -38.5,
    neighborhoods: ['Pituba', 'Barra', 'Brotas'],
  },
];
