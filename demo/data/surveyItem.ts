import { recognitionConfigs } from './recognitionConfigs';

/** The survey item with which the host opens image recognition. */
export const surveyItem = {
  surveyId: 1001,
  formId: 3,
  form_name: 'Shelf photos',
  id_field: 21,
  name_field: 'Drinks shelf',
  groupId: 1,
  groupTypeText: 'CATEGORY',
  pointOfSaleId: 7,
  environmentId: 12,
  tenant: 'demo',
  userId: 34,
  userName: 'ana.promoter',
  nomeColaborador: 'Ana Souza',
  configs: JSON.stringify(recognitionConfigs),
};
