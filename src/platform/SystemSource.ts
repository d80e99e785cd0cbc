/** What the operating system tells about itself and the phone; the names are the system's. */
export interface SystemSource {
  readonly OS: string;
  readonly constants: AndroidConstants & AppleConstants;
  /** The phone's memory in bytes; null if unknown. */
  readonly totalMemory: number | null;
  /** Whether the phone is an emulator or simulator on a developer's machine. */
  readonly isEmulator: boolean;
}

interface AndroidConstants {
  Brand?: string;
  Manufacturer?: string;
  Model?: string;
  Release?: string;
  /** Android's API level. */
  Version?: number;
}

interface AppleConstants {
  systemName?: string;
  osVersion?: string;
}
