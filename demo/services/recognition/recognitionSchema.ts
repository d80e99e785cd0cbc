import { buildSchema } from 'graphql';

/** The part of the recognition service's schema that the module uses. */
export const recognitionSchema = buildSchema(`
  scalar AWSJSON

  enum JobDisplayType { SHELF EXTRA_DISPLAY FREEZER HORIZONTAL_FREEZER }
  enum JobTag { LENS_ULTRAWIDE LENS_NORMAL PROTOCOL_DISTANCE PROTOCOL_NO_DISTANCE PROTOCOL_FREEZER }
  enum ResultLevel { EDIT VALID VIEW }
  enum EditField {
    PRESENCE PRESENCE_TEXT PRESENCE_SHELF FACING_SHELF FACING_SHELF_CM FACING_LINEAR_SHELF
    PRESENCE_PALLET FACING_PALLET FACING_PALLET_CM FACING_LINEAR_PALLET ASSORTMENT_STATUS
    PRICE PRICES PRICE_TAG_TYPE PRICE_TAGGED
    PRESENCE_TOTAL FACING_TOTAL FACING_CM_TOTAL FACING_LINEAR_TOTAL
  }

  input JobSequence { jobPk: ID! display: Int! module: Int! }
  input ProductChangeInput { ean: String! changes: [ValueChangeInput!]! }
  input ValueChangeInput {
    field: EditField!
    stringValue: String
    intValue: Int
    floatValue: Float
    floatListValue: [Float]
    statusValue: String
    booleanValue: Boolean
  }

  type PreProcess { jobPk: ID imagesUrl: [String!] status: String }
  type PreProcessResult { jobPk: ID problems: [String!] status: String }
  type Status { status: String }
  type MixConfig { mix: Boolean canEditMix: Boolean optionalMix: Boolean }
  type SurveyProcessResult {
    totalProducts: Int
    images: [String]
    products: [Product]
    config: MixConfig
  }
  type SurveyChange {
    surveyPk: String
    itemType: String
    itemId: Int
    eventType: String
    preProcessResult: PreProcessResult
    surveyProcessResult: SurveyProcessResult
  }
  type Product {
    price: Float
    prices: [Float!]
    presence: Boolean
    presenceShelf: Boolean
    presencePallet: Boolean
    name: String
    facingPallet: Int
    facingCmPallet: Float
    facingLinearPallet: Int
    facing: Int
    facingCm: Float
    facingLinear: Int
    presenceTotal: Boolean
    facingTotal: Int
    facingCmTotal: Float
    facingLinearTotal: Int
    ean: String
    assortmentStatus: String
    type: String
    own: Boolean
    brandId: String
    brandName: String
    categoryId: String
    categoryName: String
    superCategoryId: String
    superCategoryName: String
    lineId: String
    lineName: String
  }

  type Query {
    requestPreProcessLinks(surveyPk: String!, jobPk: ID!): PreProcess
    getPreProcessResult(jobPk: ID!): PreProcessResult
    getSurveyProcessResult(surveyPk: String!, itemId: Int!, itemType: String!): SurveyProcessResult
    getExpectedShelfCount(surveyPk: String!, itemId: Int!, itemType: String!): Int
  }
  type Mutation {
    createSurvey(
      surveyUid: String!
      environmentId: Int!
      formId: Int!
      posId: Int!
      tenant: String!
      userId: Int!
      userName: String!
      waitConfirmation: Boolean!
    ): String
    requestPreProcess(
      images: Int!
      itemId: Int!
      itemType: String!
      surveyPk: String!
      displayType: JobDisplayType
      tags: [JobTag!]
    ): PreProcess
    processSurvey(
      surveyPk: String!
      itemId: Int!
      itemType: String!
      appVersion: String!
      jobSequence: [JobSequence]!
      repliedAt: String!
      background: Boolean
      resultLevel: ResultLevel
      headerCustomInfo: AWSJSON
      groupCustomInfo: AWSJSON
    ): Status
    editSurvey(
      surveyPk: String!
      itemId: Int!
      itemType: String!
      audit: Boolean!
      products: [ProductChangeInput]
      repliedAt: String
      readOnlyFields: [EditField]
      methodVersion: String
    ): Status
  }
  type Subscription {
    onSurveyChanges(itemId: Int!, itemType: String!, surveyPk: String!): SurveyChange
  }
`);
