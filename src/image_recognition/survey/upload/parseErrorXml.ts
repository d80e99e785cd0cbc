import { auditLog } from '@/image_recognition/state/audit/auditLog';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';
import { SessionContext } from '@/image_recognition/state/enums/session';

interface StorageError {
  code: string;
  message: string;
}

export function parseStorageError(body: string): StorageError | undefined {
  const code = /<Code>(.*?)<\/Code>/.exec(body)?.[1].trim();
  const message = /<Message>(.*?)<\/Message>/.exec(body)?.[1].trim();
  return code !== undefined && message !== undefined ? { code, message } : undefined;
}

/** What the photo store says about a refused photo; undefined when it isn't the store that speaks. */
export function parseErrorXml(
  body: string,
  traceContext: SessionContext = SessionContext.FOREGROUND,
): StorageError | undefined {
  const error = parseStorageError(body);
  if (error) return error;

  auditLog(LoggerModules.IR_SEND_IMAGE, traceContext).info(
    `S3 response is not XML or missing Code/Message tags. Body (truncated): ${body.slice(0, 200)}`,
  );
  return undefined;
}
