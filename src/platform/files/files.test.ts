import { IDBFactory } from 'fake-indexeddb';
import type { FileSystem } from '@/platform/files/FileSystem';
import type { FileChange } from '@/platform/files/fileChangeGuard';

interface App {
  files: FileSystem;
  guardFileChanges(guard?: (change: FileChange) => void | Promise<void>): void;
}

/** Starts the module anew, as a reload of the page does. */
function startApp(): App {
  jest.resetModules();
  const load = (name: string): object => jest.requireActual(`@/platform/files/${name}`);
  return { ...load('files'), ...load('fileChangeGuard') } as App;
}

const FOLDER = '/documents/survey_photos';
const bytes = (...values: number[]) => Uint8Array.from(values);

afterEach(() => Reflect.deleteProperty(globalThis, 'indexedDB'));

describe.each(['memory', 'database'])('files in a %s', (place) => {
  let app: App;
  beforeEach(async () => {
    if (place === 'database') globalThis.indexedDB = new IDBFactory();
    app = startApp();
    await app.files.createFolder(`${FOLDER}/a`);
  });

  it('keeps whole files under plain paths and addresses', async () => {
    const { files } = app;
    const photo = bytes(1, 2, 3);
    await files.write(`file://${FOLDER}/a/ü 1.jpg`, photo);
    photo[0] = 9;
    await files.createFolder(`${FOLDER}/a`);
    await files.createFolder(`${FOLDER}/ab/c`);

    expect(await files.read(`${FOLDER}/a/ü 1.jpg`)).toEqual(bytes(1, 2, 3));
    expect(await files.list(`${FOLDER}/`)).toEqual(['a', 'ab']);
    expect(await files.list(`${FOLDER}/a`)).toEqual(['ü 1.jpg']);
    expect(await files.getInfo(`${FOLDER}/a/ü 1.jpg`)).toMatchObject({ isFolder: false, size: 3 });

    await files.remove(`${FOLDER}/a/`);
    expect(await files.list(FOLDER)).toEqual(['ab']);
    expect(await files.getInfo(`${FOLDER}/a/ü 1.jpg`)).toBeNull();
  });

  it('never lets one file take the place of another', async () => {
    const { files } = app;
    await files.write(`${FOLDER}/1.jpg`, bytes(1));
    await files.write(`${FOLDER}/2.jpg`, bytes(2));

    await expect(files.write(`${FOLDER}/1.jpg`, bytes(3))).rejects.toThrow('exists already');
    await expect(files.move(`${FOLDER}/2.jpg`, `${FOLDER}/1.jpg`)).rejects.toThrow('exists');
    await expect(files.move(`${FOLDER}/2.jpg`, `${FOLDER}/none/2.jpg`)).rejects.toThrow(
      'No folder',
    );
    await expect(files.createFolder(`${FOLDER}/1.jpg`)).rejects.toThrow('No folder');
    await expect(files.read(`${FOLDER}/a/../1.jpg`)).rejects.toThrow('leads out');
    expect(await files.read(`${FOLDER}/1.jpg`)).toEqual(bytes(1));
    expect(await files.read(`${FOLDER}/2.jpg`)).toEqual(bytes(2));
  });

  it('goes on after an operation that failed', async () => {
    const { files, guardFileChanges } = app;
    guardFileChanges(({ operation }) => {
      if (operation === 'move') throw new Error('disk full');
    });
    await files.write(`${FOLDER}/1.jpg`, bytes(1));
    await expect(files.move(`${FOLDER}/1.jpg`, `${FOLDER}/a/1.jpg`)).rejects.toThrow('disk full');
    guardFileChanges();
    await files.move(`${FOLDER}/1.jpg`, `${FOLDER}/a/1.jpg`);
    expect(await files.read(`${FOLDER}/a/1.jpg`)).toEqual(bytes(1));
    expect(await files.list(FOLDER)).toEqual(['a']);
  });
});

it('has every file whole in one place, wherever the phone dies', async () => {
  const work = async ({ files }: App) => {
    await files.createFolder(`${FOLDER}/a`);
    await files.write('/cache/1.jpg', bytes(1, 1));
    await files.move('/cache/1.jpg', `${FOLDER}/a/1.jpg`);
    await files.write(`${FOLDER}/a/2.jpg`, bytes(2, 2));
    await files.remove(`${FOLDER}/a`);
  };
  const states: string[] = [];

  for (let lastChange = 0; lastChange <= 8; lastChange++) {
    globalThis.indexedDB = new IDBFactory();
    const dying = startApp();
    let changes = 0;
    await new Promise<void>((die) => {
      dying.guardFileChanges(() => {
        if (changes++ < lastChange) return;
        die();
        return new Promise(() => {});
      });
      work(dying).then(die);
    });

    const { files } = startApp();
    const found = [];
    for (const folder of ['/cache', FOLDER, `${FOLDER}/a`]) {
      if (!(await files.getInfo(folder))) continue;
      for (const name of await files.list(folder)) {
        const { isFolder } = (await files.getInfo(`${folder}/${name}`))!;
        if (!isFolder) found.push(`${folder}/${name}=${await files.read(`${folder}/${name}`)}`);
      }
    }
    states.push(found.join(' ').replaceAll(`${FOLDER}/a/`, ''));
  }
  expect(states).toEqual([
    ...['', '', '', '/cache/1.jpg=1,1', '1.jpg=1,1', '1.jpg=1,1 2.jpg=2,2', '1.jpg=1,1', '', ''],
  ]);
});
