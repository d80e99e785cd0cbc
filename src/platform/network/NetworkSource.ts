export type NetworkType =
  'bluetooth' | 'cellular' | 'ethernet' | 'none' | 'other' | 'unknown' | 'vpn' | 'wifi' | 'wimax';

/** What the phone tells about its Wi-Fi; each value may be missing. */
export interface WifiDetails {
  /** The signal's strength from 0 to 100; Android only. */
  strength?: number;
  /** All three speeds are in Mbps. */
  linkSpeed?: number;
  downloadSpeed?: number;
  uploadSpeed?: number;
}

export interface CellularDetails {
  carrier?: string;
  cellularGeneration?: string;
}

export interface NetworkState {
  /** Whether the phone has a network; the internet may still be out of reach. */
  connected: boolean;
  /** Null as long as the phone hasn't found out. */
  internetReachable: boolean | null;
  type: NetworkType;
  /** Given only while the phone is connected through Wi-Fi. */
  wifi?: WifiDetails;
  cellular?: CellularDetails;
}

export interface NetworkSource {
  getState(): Promise<NetworkState>;
  /** Also reports the current state, once it is known. The returned function ends the listening. */
  observe(listener: (state: NetworkState) => void): () => void;
}
