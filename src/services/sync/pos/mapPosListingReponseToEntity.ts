import type { NewPosDetailsRecord } from '@/database/schemas/posDetails';
import { Logger } from '@/services/host/hostModules';
import { parseTotalPages, type PosSyncPage } from '@/services/sync/pos/PosSyncPage';

/* eslint-disable-next-line @typescript-eslint/no-explicit-any -- The store checks each value. */
type Entry = Record<string, any>;

/** The points of sale of a page; undefined when it has no list of them. */
export function mapPosListingReponseToEntity(page: PosSyncPage): NewPosDetailsRecord[] | undefined {
  const isSyncWithoutShops = parseTotalPages(page.metadata) === 0;
  const entries = page.payload?.pointsOfSale ?? (isSyncWithoutShops ? [] : undefined);
  if (!Array.isArray(entries)) {
    Logger.audit('[RN] error mapping all pos details', 'POS_DETAILS');
    return undefined;
  }
  return entries.filter(Boolean).map(toPosDetails);
}

/** Fields that the server leaves out become null, which also empties them in a stored record. */
const toPosDetails = (entry: Entry): NewPosDetailsRecord => ({
  id: entry.identificador ?? null,
  code: entry.codigo ?? null,
  name: entry.nome ?? null,
  registrationNumber: entry.cnpj ?? null,
  companyName: entry.razaoSocial ?? null,
  phone: entry.phone ?? null,
  revenue: entry.faturamento ?? null,
  comercialName: entry.nomeFantasia ?? null,
  bannerId: entry.bandeiraId ?? null,
  bannerName: entry.bandeiraNome ?? null,
  chainId: entry.redeId ?? null,
  chainName: entry.redeNome ?? null,
  chainCode: entry.redeCodigo ?? null,
  channelId: entry.canalId ?? null,
  channelName: entry.canalNome ?? null,
  typeId: entry.tipoId ?? null,
  typeName: entry.tipoNome ?? null,
  profileId: entry.perfilId ?? null,
  profileName: entry.perfilNome ?? null,
  regionalId: entry.regionalId ?? null,
  regionalName: entry.regionalNome ?? null,
  macroRegionalId: entry.macroRegionalId ?? null,
  macroRegionalName: entry.macroRegionalNome ?? null,
  cityId: entry.cidadeId ?? null,
  cityName: entry.cidadeNome ?? null,
  neighborhood: entry.bairro ?? null,
  zipCode: entry.cep ?? null,
  street: entry.logradouro ?? null,
  number: entry.numero ?? null,
  complement: entry.complemento ?? null,
  latitude: entry.latitude ?? null,
  longitude: entry.longitude ?? null,
  customFieldList: Array.isArray(entry.customFieldList)
    ? entry.customFieldList.filter(hasValue).map(toCustomField)
    : (entry.customFieldList ?? []),
});

/** The store would refuse the whole point of sale because of one custom field without a value. */
const hasValue = (field: Entry | null): field is Entry => (field?.value ?? null) !== null;

const toCustomField = (field: Entry) => ({
  id: field.identifier,
  name: field.name,
  value: field.value,
  visibleOnMobile: field.visibleOnMobile,
});
