/** The remote flags that give the sample tenant every button and panel of a shop's home. */
export const switchedOnFeatures = [
  '1click.app.integration',
  'mobile.druma.assortment.info.enabled',
  'mobile.druma.last.visit.info.enabled',
  'mobile.rn.lp.strategy.list.screen.enabled.temp',
  'mobile.rn.store.hub.enabled',
  'mobile.smart.tasks.master.enabled',
  'mobile.visit.goal.info.enabled',
];
