import { Gunzip, gunzipSync, gzipSync, strFromU8, strToU8 } from 'fflate';
import { Logger } from '@/services/host/hostModules';

/** In bytes, some hundred times the largest page. A small frame can unpack to gigabytes. */
const MAX_SIZE = 64 * 2 ** 20;
/** Gzip packs at most this many bytes into one. */
const MAX_RATIO = 1032;
const PIECE = 2 ** 16;

export function compressMessage(text: string): Uint8Array<ArrayBuffer> {
  try {
    return gzipSync(strToU8(text));
  } catch (error) {
    Logger.logDebug(`[RN] Erro ao comprimir mensagem: ${error}`);
    throw new Error('Falha ao comprimir mensagem');
  }
}

export function decompressMessage(frame: ArrayBuffer | string): string {
  try {
    const bytes = typeof frame === 'string' ? strToU8(frame) : new Uint8Array(frame);
    const canBeTooLarge = bytes.length * MAX_RATIO > MAX_SIZE || getClaimedSize(bytes) > MAX_SIZE;
    return strFromU8(canBeTooLarge ? unpackInPieces(bytes) : gunzipSync(bytes));
  } catch (error) {
    Logger.logDebug(`[RN] Erro ao descomprimir mensagem: ${error}`);
    throw new Error('Falha ao descomprimir mensagem');
  }
}

/** The unpacked size that the frame claims; `gunzipSync` reserves this much memory at once. */
const getClaimedSize = ({ buffer, byteOffset, length }: Uint8Array): number =>
  new DataView(buffer, byteOffset + length - 4).getUint32(0, true);

function unpackInPieces(bytes: Uint8Array): Uint8Array {
  const pieces: Uint8Array[] = [];
  let size = 0;
  const unpacker = new Gunzip((piece) => {
    size += piece.length;
    if (size > MAX_SIZE) throw new Error('The message is too large.');
    pieces.push(piece);
  });
  for (let start = 0; start < bytes.length; start += PIECE) {
    unpacker.push(bytes.subarray(start, start + PIECE), start + PIECE >= bytes.length);
  }

  const message = new Uint8Array(size);
  let position = 0;
  for (const piece of pieces) {
    message.set(piece, position);
    position += piece.length;
  }
  return message;
}
