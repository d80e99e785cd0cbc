/** What the operating system says about itself and the phone, under its own names. */
export interface SystemSource {
  readonly OS: string;
  readonly constants: AndroidConstants & AppleConstants;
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
