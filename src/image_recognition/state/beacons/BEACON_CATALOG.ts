import { Resources } from '@/i18n/Resources';

export interface BeaconCatalogEntry {
  /** Screen, area and function, joined by points. */
  id: string;
  /** The highest of those that may show wins. */
  priority: number;
  /** On how many days it shows at most. */
  maxOccurrences: number;
  /** Translation keys. */
  tooltip: { titleKey: string; descriptionKey: string };
}

export const BEACON_CATALOG: BeaconCatalogEntry[] = [
  {
    id: 'camera.tools-menu.discovery',
    priority: 30,
    maxOccurrences: 3,
    tooltip: {
      titleKey: Resources.BEACONS_CAMERA_TOOLS_MENU_DISCOVERY_TITLE,
      descriptionKey: Resources.BEACONS_CAMERA_TOOLS_MENU_DISCOVERY_DESCRIPTION,
    },
  },
  {
    id: 'camera.tools-menu.angulation',
    priority: 20,
    maxOccurrences: 3,
    tooltip: {
      titleKey: Resources.BEACONS_CAMERA_TOOLS_MENU_ANGULATION_TITLE,
      descriptionKey: Resources.BEACONS_CAMERA_TOOLS_MENU_ANGULATION_DESCRIPTION,
    },
  },
  {
    id: 'camera.navbar.faq',
    priority: 10,
    maxOccurrences: 3,
    tooltip: {
      titleKey: Resources.BEACONS_CAMERA_NAVBAR_FAQ_TITLE,
      descriptionKey: Resources.BEACONS_CAMERA_NAVBAR_FAQ_DESCRIPTION,
    },
  },
];
