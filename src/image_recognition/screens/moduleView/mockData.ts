import { ModuleValidationStatusType } from '@/image_recognition/screens/moduleView/sheet/ModuleValidationStatusType';
import { PhotoMode } from '@/image_recognition/state/enums/modules';
import { runInDevMode } from '@/services/runInDevMode';

/** What the sheet shows for every module, until it gets the data of a real survey. */
export const mockData = {
  metadataBar: { type: PhotoMode.SUFFICIENT, moduleIndex: 1, capturedAt: '10:22' },
  status: {
    title: 'Foto Angulada',
    text: 'Ângulo compromete a leitura dos produtos pelo RI',
    status: ModuleValidationStatusType.SUCCESS,
  },
  footer: {
    onRecapture: () =>
      runInDevMode(() => {
        // eslint-disable-next-line no-console
        console.log('onPress @ onRecapture');
      }),
  },
};
