/** A shop's registration data. */
export interface POSData {
  cnpj?: string;
  phone?: string;
  chain?: string;
  banner?: string;
  revenue?: string;
  typeId?: number;
  posType?: string;
  profileId?: number;
  posProfile?: string;
  regional?: string;
  posChannel?: string;
  companyName?: string;
  comercialName?: string;
  customFields?: { key: string; value: string }[];
}
