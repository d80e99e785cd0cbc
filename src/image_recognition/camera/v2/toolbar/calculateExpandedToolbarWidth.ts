import { Spacing } from '@/ui/theme/Spacing';

export const TRIGGER_SIZE = 40;
const FALLBACK_EXPANDED_WIDTH = 180;
const ZOOM_SELECTOR_BORDER_WIDTH = 1;
const MIN_ZOOM_SELECTOR_WIDTH = 80;
const TOOLBAR_OVERLAY_LEFT_COVERAGE_OFFSET = 12;

/** The open toolbar covers the zoom selector in the middle of its row, and a little more. */
export function calculateExpandedToolbarWidth(rowWidth: number, zoomSelectorWidth: number): number {
  'worklet';
  if (rowWidth === 0) return FALLBACK_EXPANDED_WIDTH;
  const selectorWidth =
    Math.max(zoomSelectorWidth, MIN_ZOOM_SELECTOR_WIDTH) / 2 + 2 * ZOOM_SELECTOR_BORDER_WIDTH;
  const width =
    rowWidth / 2 + selectorWidth - Spacing.MEDIUM + TOOLBAR_OVERLAY_LEFT_COVERAGE_OFFSET;
  return Math.max(width, TRIGGER_SIZE);
}
