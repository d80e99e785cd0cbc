import { settings } from '@/platform/settings';
import { BooleanConfig, NumberConfig, StringConfig } from '@/services/flags/Flag';

export const PERFECT_STORE_MANAGEMENT_ENABLED = new BooleanConfig({
  key: 'score.engine.management',
  defaultValue: false,
});

export const LP_STRATEGY_LIST_SCREEN_ENABLED = new BooleanConfig({
  key: 'mobile.rn.lp.strategy.list.screen.enabled.temp',
  defaultValue: false,
});

export const LAST_VISIT_INFORMATION_ENABLED = new BooleanConfig({
  key: 'mobile.druma.last.visit.info.enabled',
  defaultValue: false,
});

export const DRUMA_LAST_VISIT_INFORMATION_URL = new StringConfig({
  key: 'mobile.druma.last.visit.info.url',
  get defaultValue() {
    return settings.lastVisitInformationUrl;
  },
});

export const STORE_HUB_ENABLED = new BooleanConfig({
  key: 'mobile.rn.store.hub.enabled',
  defaultValue: false,
});

export const RN_POS_DETAILS_ON_ANDROID_ENABLED = new BooleanConfig({
  key: 'mobile.rn.pos.details.on.android.enabled',
  defaultValue: false,
});

export const RI_BACKGROUND_ENABLED = new BooleanConfig({
  key: 'mobile.rn.ri.environment.sync.background.enabled',
  defaultValue: false,
});

export const RI_PROMOTIONAL_TAGS = new BooleanConfig({
  key: 'mobile.rn.ri.promotional.tags.enabled',
  defaultValue: false,
});

export const ASSORTMENT_INFO_ENABLED = new BooleanConfig({
  key: 'mobile.druma.assortment.info.enabled',
  defaultValue: false,
});

export const ONE_CLICK_ENABLED = new BooleanConfig({
  key: '1click.app.integration',
  defaultValue: false,
});

export const RI_IMAGE_QUALITY = new NumberConfig({
  key: 'mobile.rn.ri.image.quality',
  defaultValue: 85,
});

export const SELLOUT_INDICATORS_ENABLED = new BooleanConfig({
  key: 'mobile.smarttasks.enabled',
  defaultValue: true,
});

export const SELLOUT_PRODUCTS_ENABLE = new BooleanConfig({
  key: 'mobile.smarttasks.products.enabled',
  defaultValue: true,
});

export const RI_USE_FREEZER_ACCELEROMETER = new BooleanConfig({
  key: 'mobile.rn.ri.use.freezer.accelerometer',
  defaultValue: false,
});

export const RI_USE_ULTRA_WIDE_CAMERA = new BooleanConfig({
  key: 'mobile.rn.ri.use.ultra.wide.camera',
  defaultValue: false,
});

export const VISIT_GOAL_INFO_ENABLED = new BooleanConfig({
  key: 'mobile.visit.goal.info.enabled',
  defaultValue: false,
});

export const NETWORK_MANAGER_ENABLED = new BooleanConfig({
  key: 'mobile.rn.networkmanager.enabled',
  defaultValue: true,
});

export const RI_USERS_ALLOWED_USE_ULTRA_WIDE_CAMERA = new StringConfig({
  key: 'mobile.rn.ri.use.ultra.wide.camera.users.allowed',
  defaultValue: '',
});

export const RI_USERS_ALLOWED_USE_CAMERA_V2 = new StringConfig({
  key: 'mobile.rn.ri.camera.v2.users.allowed',
  defaultValue: '',
});

export const RI_HIGH_RESOLUTION_USERS_ALLOWED = new StringConfig({
  key: 'mobile.rn.ri.high.resolution.users.allowed',
  defaultValue: '',
});

export const RI_PRICE_TAG_ITEM_OPTIONS = new StringConfig({
  key: 'mobile.rn.ri.price.tag.item.options',
  defaultValue: '[]',
});

export const RI_SKIP_HOME_SCREEN = new BooleanConfig({
  key: 'mobile.rn.ri.skip.home.screen',
  defaultValue: false,
});

export const RI_GROUPED_RESULT_LIST_ENABLED = new BooleanConfig({
  key: 'mobile.rn.ri.grouped.result.list.enabled',
  defaultValue: false,
});

export const SELLOUT_MASTER_ENABLED = new BooleanConfig({
  key: 'mobile.smart.tasks.master.enabled',
  defaultValue: false,
});

export const RI_CAMERA_V2_ENABLED = new BooleanConfig({
  key: 'mobile.rn.ri.camera.v2.enabled',
  defaultValue: true,
});

export const RI_TUTORIAL_IR_CAMERA_ENABLED = new BooleanConfig({
  key: 'mobile.rn.ri.tutorial.ir.camera.enabled',
  defaultValue: true,
});

export const RI_HIGH_RESOLUTION_ENABLED = new BooleanConfig({
  key: 'mobile.rn.ri.high.resolution.enabled',
  defaultValue: false,
});

export const RI_PHOTO_VALIDATION_V2_ENABLED = new BooleanConfig({
  key: 'mobile.rn.ri.photo.validation.v2.enabled',
  defaultValue: false,
});

export const RI_PHOTO_VALIDATION_V2_USERS_ALLOWED = new StringConfig({
  key: 'mobile.rn.ri.photo.validation.v2.users.allowed',
  defaultValue: '',
});
