import { JobDisplayType, PhotoMode } from '@/image_recognition/state/enums/modules';
import { settings } from '@/platform/settings';

export interface SampleModule {
  id: string;
  protocol: PhotoMode;
  displayType: JobDisplayType;
  photos: { uri: string }[];
}

const createModule = (number: number, protocol: PhotoMode, photos: number): SampleModule => ({
  id: `mock-module-${number}`,
  protocol,
  displayType: JobDisplayType.SHELF,
  photos: Array.from({ length: photos }, (_, photo) => ({
    uri: `${settings.tutorialMediaUrl}/images/modules/${number}-${photo + 1}.png`,
  })),
});

/** The modules that the screen shows until it gets those of a real survey. */
export const mockModules = [
  createModule(1, PhotoMode.SUFFICIENT, 1),
  createModule(2, PhotoMode.INSUFFICIENT, 3),
  createModule(3, PhotoMode.INSUFFICIENT, 2),
];
