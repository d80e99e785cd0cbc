import { getThumbnailFileName } from '@/image_recognition/files/PhotoPathUtils';
import type { PhotoMode } from '@/image_recognition/state/enums/modules';
import type { IRParams } from '@/image_recognition/state/records/IRParams';
import { irParams } from '@/image_recognition/state/signals/sessionSignals';
import { mountSurveyModuleFolderName } from '@/image_recognition/survey/photos/mountSurveyModuleFolderName';
import { mountSurveyPhotoFileName } from '@/image_recognition/survey/photos/mountSurveyPhotoFileName';
import { sortPhotoNames } from '@/image_recognition/survey/photos/sortPhotoNames';

beforeEach(() => jest.useFakeTimers({ now: new Date(2024, 2, 5, 14, 7, 9) }));
afterEach(() => jest.useRealTimers());

const place = { displayIndex: 2, groupIndex: 1, photoIndex: 3, photoMode: 'INSUFFICIENT' } as const;
const setParams = (params: object | null) => irParams.set(params as IRParams | null);

test('a photo is named after its survey item, its place, the app and the time', () => {
  const owner = { groupId: 5, tenant: 'Acme', userName: 'ana/m#1' };
  setParams({ surveyId: '12/3', surveyKey: 'a|b', id_field: 7, appVersion: '4.12.0', ...owner });
  const name = mountSurveyPhotoFileName(place);
  expect(`${mountSurveyModuleFolderName()}/${name}`).toBe(
    '12-3-a-b-7-5-acme-ana-m-1/V2-2-1-3-STITCH-4120-2024-03-05-14-07-09.jpg',
  );
  expect(getThumbnailFileName(name)).toBe('V2-2-1-3-STITCH-4120-2024-03-05-14-07-09_thumb.jpg');
  expect(mountSurveyModuleFolderName({ surveyId: 1, surveyKey: '2', idField: 3 })).toBe('1-2-3');

  setParams(null);
  expect(`${mountSurveyModuleFolderName()}/${mountSurveyPhotoFileName(place)}`).toBe(
    'invalid-survey/V2-2-1-3-STITCH-NO_VERSION-2024-03-05-14-07-09.jpg',
  );
  // A version must not lead the photo into another folder.
  setParams({ appVersion: '4/../1' });
  expect(mountSurveyPhotoFileName(place)).toContain('STITCH-41-2024');
});

const WORDS: Record<PhotoMode, string> = {
  SUFFICIENT: 'STANDARD',
  INSUFFICIENT: 'STITCH',
  HORIZONTAL: 'HFREEZER',
};
/** "2.3@9" is photo 3 of the second module, saved at 9 seconds. */
const nameOf = (photo: string, mode: PhotoMode = 'INSUFFICIENT') => {
  const [, display, number, second] = /(\d+)\.(\d+)@(\d)/.exec(photo)!;
  return `V2-${display}-1-${number}-${WORDS[mode]}-4120-rc-2024-03-05-14-07-0${second}.jpg`;
};

test.each([
  [
    'modules and photos in their order',
    ['10.1@1', '2.2@1', '2.1@1'],
    [['2.1@1', '2.2@1'], ['10.1@1']],
  ],
  ['a slow clock tick', ['1.1@1', '1.2@2'], [['1.1@1', '1.2@2']]],
  ['deleted by half', ['1.3@1', '1.2@1', '2.1@1', '2.2@1'], [['2.1@1', '2.2@1']]],
  ['left over from a re-shot', ['1.1@1', '1.2@1', '1.3@1', '1.1@5', '1.2@5'], [['1.1@5', '1.2@5']]],
  ['a re-shot that was cut off', ['1.1@1', '1.2@1', '1.2@5', '1.3@5'], [['1.1@1', '1.2@1']]],
])('names tell the modules: %s', (_, photos, expected) => {
  const modules = sortPhotoNames(photos.map((photo) => nameOf(photo)));
  expect(modules.map((module) => module.map(({ name }) => name))).toEqual(
    expected.map((module) => module.map((photo) => nameOf(photo))),
  );
});

test.each<[string, string[], string]>([
  [
    'a single photo beside those of a stitching that was cut off',
    [nameOf('1.2@5'), nameOf('1.1@1', 'SUFFICIENT')],
    nameOf('1.1@1', 'SUFFICIENT'),
  ],
  [
    'a freezer photo that was taken anew',
    [nameOf('1.2@5', 'HORIZONTAL'), nameOf('1.2@1', 'HORIZONTAL')],
    nameOf('1.2@5', 'HORIZONTAL'),
  ],
])('%s is a module alone', (_, names, expected) => {
  expect(sortPhotoNames(names).map((module) => module.map(({ name }) => name))).toEqual([
    [expected],
  ]);
});

test('thumbnails and malformed names are skipped alone', () => {
  const names = [
    nameOf('1.1@1'),
    getThumbnailFileName(nameOf('1.1@1')),
    'V2-1-2',
    'V2-x-1-1-STITCH',
    '',
  ];
  expect(sortPhotoNames(names)).toMatchObject([[{ name: names[0] }]]);
});
