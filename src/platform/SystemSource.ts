/** What the operating system says about itself and the phone, under its own names. */
export interface SystemSource {
  readonly OS: string;
  readonly constants: AndroidConstants & AppleConstants;
  /** In bytes; null when the phone doesn't tell. */
  readonly totalMemory: number | null;
  /** An emulator or simulator on a developer's machine. */
  readonly isEmulator: boolean;
}

interface AndroidConstants {
  Brand?: string;
  Manufacturer?: string;
  Model?: string;
  Release?: string;
  /** The API level. */
  Version?: number;
}

interface AppleConstants {
  systemName?: string;
  osVersion?: string;
}
