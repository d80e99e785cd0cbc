import { gunzipSync, gzipSync, strFromU8, strToU8 } from 'fflate';
import { Logger } from '@/services/host/hostModules';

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
    return strFromU8(gunzipSync(bytes));
  } catch (error) {
    Logger.logDebug(`[RN] Erro ao descomprimir mensagem: ${error}`);
    throw new Error('Falha ao descomprimir mensagem');
  }
}
