interface StringifyOptions {
  /** Writes one line without spaces. */
  minify?: boolean;
}

/** The value's JSON text for logs: errors and cyclic values included, and it never throws. */
export function safeJsonStringify(
  value: unknown,
  { minify = false }: StringifyOptions = {},
): string {
  try {
    return JSON.stringify(value, createReplacer(), minify ? undefined : 2) ?? 'null';
  } catch (error) {
    return JSON.stringify(`[Unserializable: ${error}]`);
  }
}

/** The parsed value, or undefined when the text is no JSON. */
export function safeJsonParse(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
}

function createReplacer() {
  /** The objects around the one that is being written, the outermost first. */
  const containers: unknown[] = [];

  return function replace(this: Record<string, unknown>, key: string, written: unknown): unknown {
    // Not the given value: an error's toJSON could bring secrets into the log, such as the
    // headers of a failed request.
    const original = this[key];
    if (original instanceof Error) {
      const { name, message, stack } = original;
      return { name, message, stack };
    }
    if (typeof written === 'bigint') return String(written);
    if (typeof written !== 'object' || written === null) return written;

    while (containers.length > 0 && containers.at(-1) !== this) containers.pop();
    if (containers.includes(written)) return '[Circular]';
    containers.push(written);
    return written;
  };
}
