/** By how many degrees, clockwise, bare pixels have to be turned for each EXIF orientation. */
export const EXIF_DEGREES: Record<number, number> = { 1: 0, 3: 180, 6: 90, 8: -90 };

const ORIENTATION = 0x0112;
const ENTRY_LENGTH = 12;

/** The picture's EXIF orientation (1 to 8), or undefined if it has none. */
export function readOrientation(picture: Uint8Array): number | undefined {
  return findOrientation(picture)?.value;
}

/** The picture without its EXIF orientation, so that its pixels are shown unturned. */
export function removeOrientation(picture: Uint8Array<ArrayBuffer>): Uint8Array<ArrayBuffer> {
  const found = findOrientation(picture);
  if (!found) return picture;
  const changed = picture.slice();
  const { directory, count, littleEndian, entry } = found;
  // The following entries move up, together with the pointer at the directory's end.
  const end = directory + 2 + count * ENTRY_LENGTH + 4;
  changed.copyWithin(entry, entry + ENTRY_LENGTH, end);
  changed.fill(0, end - ENTRY_LENGTH, end);
  new DataView(changed.buffer).setUint16(directory, count - 1, littleEndian);
  return changed;
}

/** Gives a JPEG the metadata of another one, such as time, place and camera. */
export function copyMetadata(from: Uint8Array<ArrayBuffer>, to: Uint8Array): Uint8Array {
  const source = removeOrientation(from);
  const exif = findExif(source);
  if (!exif) return to;
  const result = new Uint8Array(to.length + exif.end - exif.start);
  result.set(to.subarray(0, 2));
  result.set(source.subarray(exif.start, exif.end), 2);
  result.set(to.subarray(2), 2 + exif.end - exif.start);
  return result;
}

/** Finds a JPEG's block that begins with "Exif". */
function findExif(jpeg: Uint8Array): { start: number; end: number } | undefined {
  const view = viewOf(jpeg);
  if (jpeg.length < 4 || view.getUint16(0) !== 0xffd8) return undefined;
  let start = 2;
  while (start + 10 <= jpeg.length && jpeg[start] === 0xff && jpeg[start + 1] !== 0xda) {
    const end = start + 2 + view.getUint16(start + 2);
    if (jpeg[start + 1] === 0xe1 && view.getUint32(start + 4) === 0x45786966) return { start, end };
    start = end;
  }
  return undefined;
}

function findOrientation(jpeg: Uint8Array) {
  const exif = findExif(jpeg);
  if (!exif) return undefined;
  const block = viewOf(jpeg);
  const tiff = exif.start + 10;
  try {
    const littleEndian = block.getUint16(tiff) === 0x4949;
    const directory = tiff + block.getUint32(tiff + 4, littleEndian);
    const count = block.getUint16(directory, littleEndian);
    for (let index = 0; index < count; index++) {
      const entry = directory + 2 + index * ENTRY_LENGTH;
      if (block.getUint16(entry, littleEndian) === ORIENTATION) {
        return {
          value: block.getUint16(entry + 8, littleEndian),
          directory,
          count,
          littleEndian,
          entry,
        };
      }
    }
  } catch {
    // The block points outside the file: the metadata are damaged and count as missing.
  }
  return undefined;
}

const viewOf = ({ buffer, byteOffset, byteLength }: Uint8Array) =>
  new DataView(buffer, byteOffset, byteLength);
