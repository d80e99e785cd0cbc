import { testHost } from '@demo/host/testHost';
import { clearAppCache } from '@/image_recognition/files/clearAppCache';
import {
  cleanCachePhotos,
  createDirectoryIfNotExists,
  getFileSizeInMB,
  isValidDestinationFolder,
  moveFile,
  removeFile,
  removeFolder,
} from '@/image_recognition/files/fileOperations';
import { FS_SURVEY_BASE_PATH, FS_SURVEY_CACHE_DIR } from '@/image_recognition/files/folders';
import {
  irBackgroundTraceId,
  irForegroundTraceId,
} from '@/image_recognition/state/signals/sessionSignals';
import { guardFileChanges } from '@/platform/files/fileChangeGuard';
import { files } from '@/platform/files/files';

const CAPTURE = `${FS_SURVEY_CACHE_DIR}/1.JPEG`;
const photo = new Uint8Array(2 ** 19);
const getLines = () => testHost.calls.map(({ args }) => String(args[0]).replace(/\s+/g, ' '));
const failWith = (message: string) =>
  guardFileChanges(() => {
    throw new Error(message);
  });

beforeEach(async () => {
  irBackgroundTraceId.set('b');
  irForegroundTraceId.set('f');
  await files.createFolder(FS_SURVEY_CACHE_DIR);
  await files.write(CAPTURE, photo);
  testHost.calls.length = 0;
});

afterEach(async () => {
  guardFileChanges();
  for (const folder of [files.documentsFolder, files.cacheFolder]) {
    for (const name of await files.list(folder)) await files.remove(`${folder}/${name}`);
  }
});

test('a moved photo makes its folder; one that cannot be moved stays and is named', async () => {
  const destinationPath = `file://${FS_SURVEY_BASE_PATH}/new/1.jpg`;
  failWith('disk full');
  expect(await moveFile({ sourcePath: `file://${CAPTURE}`, destinationPath })).toBe(
    `file://${CAPTURE}`,
  );
  expect(await files.getInfo(CAPTURE)).toMatchObject({ size: photo.length });
  expect(getLines()).toEqual([
    expect.stringMatching(
      /^\[b\] \[IR_FILE_UTILS\] - \[ERROR\] - \[createDirectoryIfNotExists\] Error creating directory at path: \S+\/new - \{.*disk full/,
    ),
    expect.stringMatching(
      /^\[b\] \[IR_FILE_UTILS\] - \[ERROR\] - \[moveFile\] Error moving file from file:\S+ to file:\S+ - \{/,
    ),
  ]);

  guardFileChanges();
  expect(await moveFile({ sourcePath: `file://${CAPTURE}`, destinationPath })).toBe(
    `${FS_SURVEY_BASE_PATH}/new/1.jpg`,
  );
  expect(await files.list(FS_SURVEY_CACHE_DIR)).toEqual([]);
});

test('folders are made within the folder of the surveys only', async () => {
  expect(await isValidDestinationFolder('1001-key-7')).toBe(true);
  expect(await isValidDestinationFolder('1001-key-7')).toBe(true);
  expect(await isValidDestinationFolder('../other')).toBe(false);
  await createDirectoryIfNotExists(`file://${FS_SURVEY_BASE_PATH}/second`);

  expect(await files.list(FS_SURVEY_BASE_PATH)).toEqual(['1001-key-7', 'second']);
  expect(getLines()).toEqual([
    expect.stringContaining('Error creating folder at path: ../other - {'),
  ]);
});

test('a removed file writes a line, a missing one none', async () => {
  failWith('locked');
  await removeFile(CAPTURE);
  guardFileChanges();
  await removeFile(CAPTURE);
  await removeFile(CAPTURE);
  expect(getLines()).toEqual([
    expect.stringContaining(`[ERROR] - [removeFile] Error removing file at path: ${CAPTURE} - {`),
    `[b] [IR_FILE_UTILS] - [removeFile] File removed at path: ${CAPTURE}`,
  ]);
});

test('only a folder below the surveys is removed as one', async () => {
  await isValidDestinationFolder('a');
  await files.write(`${FS_SURVEY_BASE_PATH}/a/1.jpg`, photo);

  expect(await removeFolder(CAPTURE)).toBe(false);
  expect(await removeFolder(`${FS_SURVEY_BASE_PATH}/none/`)).toBe(false);
  // Removing the folder of a survey without an id must not remove the photos of all surveys.
  expect(await removeFolder(`${FS_SURVEY_BASE_PATH}//`)).toBe(false);
  expect(await removeFolder(files.documentsFolder)).toBe(false);
  failWith('locked');
  expect(await removeFolder(`${FS_SURVEY_BASE_PATH}/a/`, 'background')).toBe(false);
  expect(getLines()).toEqual([expect.stringMatching(/^\[b\] .*\[removeFolder\] Error removing/)]);
  expect(await files.list(`${FS_SURVEY_BASE_PATH}/a`)).toEqual(['1.jpg']);

  guardFileChanges();
  expect(await removeFolder(`${FS_SURVEY_BASE_PATH}/a/`)).toBe(true);
  expect(await files.list(FS_SURVEY_BASE_PATH)).toEqual([]);
});

test('cleaning removes the captures, and their size can be asked', async () => {
  await files.write(`${FS_SURVEY_CACHE_DIR}/2.jpeg`, photo);
  expect(await getFileSizeInMB(CAPTURE)).toBe('0.50 MB');
  await cleanCachePhotos(`file://${FS_SURVEY_CACHE_DIR}`);
  expect(await files.list(FS_SURVEY_CACHE_DIR)).toEqual(['2.jpeg']);
  expect(await getFileSizeInMB(CAPTURE)).toBe('0.00 MB');
  await cleanCachePhotos('/documents/none');
  expect(getLines()).toEqual([
    expect.stringContaining('[getFileSizeInMB] Error getting file size for path: '),
    expect.stringContaining('[cleanCachePhotos] Error cleaning cache photos at path: /documents/n'),
  ]);
});

test('clearing the app cache leaves other files, folders and the running capture alone', async () => {
  const { cacheFolder } = files;
  jest.useFakeTimers({ now: 10_000 });
  await files.createFolder(`${cacheFolder}/inner`);
  for (const name of ['A.JPG', 'b.jpeg', 'locked.jpg', 'c.png', 'inner/d.jpg']) {
    await files.write(`${cacheFolder}/${name}`, photo);
  }
  jest.setSystemTime(20_900);
  await files.write(`${cacheFolder}/running.jpg`, photo);
  guardFileChanges(({ path }) => {
    if (path.endsWith('locked.jpg')) throw new Error('locked');
  });
  await clearAppCache();
  jest.useRealTimers();

  expect((await files.list(cacheFolder)).sort()).toEqual([
    ...['c.png', 'inner', 'locked.jpg', 'running.jpg'],
  ]);
  expect(getLines()).toEqual([
    expect.stringContaining('[ERROR] - [clearAppCache] Error removing locked.jpg - {'),
    '[b] [IR_FILE_UTILS] - [clearAppCache] Removing 3 files JPEG. App cache before clearing: 2.50 MB.',
  ]);
});
