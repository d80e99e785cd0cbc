/** The analytics events of the sell-out card, the products button and the sell-out screens. */
export const SelloutLogEvents = {
  OPEN_SELLOUT_INDICATORS: 'PosDetails.SellOutSeeAll.Click.Mobile',
  ORDER_BY_PRODUCT: 'Products.OrderByProduct.Click.Mobile',
  ORDER_BY_INDICATOR: 'Products.OrderByIndicator.Click.Mobile',
  GROUP_BY: 'Products.Groupby.Click.Mobile',
  GLOSSARY_CLICK: 'Products.Glossary.Click.Mobile',
  MODAL_CANCEL: 'Products.GroupbyModalCancel.Click.Mobile',
  MODAL_CONFIRM: 'Products.GroupbyModalConfirm.Click.Mobile',
  OPEN_PRODUCTS_WIDGET: 'PosDetails.ProductsWidget.Click.Mobile',
  CLICK_PRODUCT_NO_ALERT: 'Products.ProductNoAlert.Click.Mobile',
  PRODUCT_MODAL_DETAILS: 'Products.Modal.ProductDetails.Click.Mobile',
  PRODUCT_MODAL_RESPOND: 'Products.Modal.RespondAlert.Click.Mobile',
  CLICK_PRODUCT_WITH_ALERT: 'Products.ProductWithAlert.Click.Mobile',
  CLICK_SEE_ALERT_ONLY: 'Products.SeeAlertsOnly.Click.Mobile',
  CLICK_DETAIL_RESPOND_ALERT: 'ProductDetails.RespondAlert.ProductDetails.Click.Mobile',
  CLICK_PRODUCTS_VIEW_CARD: 'Products.View.Card.Click.Mobile',
  CLICK_PRODUCTS_VIEW_TABLE: 'Products.View.Table.Click.Mobile',
  CLICK_CARD_PRODUCT: 'Products.Card.Details.Click.Mobile',
} as const;

export type SelloutLogEvents = (typeof SelloutLogEvents)[keyof typeof SelloutLogEvents];
