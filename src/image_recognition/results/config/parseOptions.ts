import { z } from 'zod';
import { auditLog } from '@/image_recognition/state/audit/auditLog';
import type { LoggerModule } from '@/image_recognition/state/audit/LoggerModules';
import type { PriceTagTypeOption } from '@/image_recognition/state/results/ResultScreenConfig';
import { getErrorMessage } from '@/services/getErrorMessage';

interface OptionsSource {
  configParser(): Promise<string>;
  configName: string;
  loggerModule: LoggerModule;
}

const filledText = z.string().refine((text) => text.trim());
const optionsSchema = z.array(z.looseObject({ label: filledText, value: filledText }));

/**
 * Reads a remote setting that lists options as JSON. A single invalid option makes the list empty.
 */
export async function parseOptions({
  configParser,
  configName,
  loggerModule,
}: OptionsSource): Promise<PriceTagTypeOption[]> {
  const log = auditLog([loggerModule]);
  try {
    const parsed: unknown = JSON.parse(await configParser());
    const { data } = optionsSchema.safeParse(parsed);
    if (!data && Array.isArray(parsed)) {
      log.error(
        `${configName} contains invalid option format. Each option should have "label" and "value" properties.`,
      );
    }
    return data ?? [];
  } catch (error) {
    log.error(
      `Error parsing ${configName}. Ensure it is a valid JSON string. - ${getErrorMessage(error)}`,
    );
    return [];
  }
}
