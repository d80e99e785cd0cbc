import { Resources } from '@/i18n/Resources';

export interface BeaconCatalogEntry {
  /** The beacon's screen, area and function, joined by dots. */
  id: string;
  /** Of the beacons that could show, the one with the highest priority does. */
  priority: number;
  /** The beacon shows on this many days at most. */
  maxOccurrences: number;
  /** The translation keys of the tooltip's texts. */
  tooltip: { titleKey: string; descriptionKey: string };
}

/** The tooltips that explain a control of the camera until the promoter has closed them. */
export const BEACON_CATALOG = [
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
] as const satisfies BeaconCatalogEntry[];

export type BeaconId = (typeof BEACON_CATALOG)[number]['id'];
