import { Resources } from '@/i18n/Resources';
import { translationKeys } from '@/i18n/translationKeys';

describe('Resources', () => {
  it('names every key but the plurals that only a count reaches', () => {
    const named = new Set<string>(Object.values(Resources));
    expect(translationKeys.filter((key) => !named.has(key))).toEqual([
      'ri_toast_mass_edit_changed_product_situation_plural',
      'ri_button_change_product_plural',
      'ri_freezer_display_photo_count_plural',
      'ri_title_change_product_status_to_plural',
      'ri_toggle_selected_products_plural',
    ]);
    // Texts may be added, but none may go.
    expect(new Set(translationKeys).size).toBeGreaterThanOrEqual(768);
    expect(Object.keys(Resources).length).toBeGreaterThanOrEqual(764);
  });

  it('keeps keys that differ from their names', () => {
    expect(Resources.PERFECT_STORE_CONSOLIDATED_HISTORY_MONTHLY).toBe(
      'perfect_store_consolidated_hisotry_monthly',
    );
    expect(Resources.POS_DETAILS_TAB_POS_DATA_TITLE).toBe('pos_details_tab_post_data_title');
    expect(Resources.PERFECT_STORE_PILLARS_PERFORMANCE_NOT_REPORTED_ITEMS_DESCRIPTION).toBe(
      Resources.PERFECT_STORE_PILLAR_PERFORMANCE_CRITERIA_UNREPORTED_TEXT_MESSAGE,
    );
  });
});
