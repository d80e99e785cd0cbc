export type NetworkType =
  'bluetooth' | 'cellular' | 'ethernet' | 'none' | 'other' | 'unknown' | 'vpn' | 'wifi' | 'wimax';

/** As far as the phone tells. */
export interface WifiDetails {
  /** 0 to 100; Android only. */
  strength?: number;
  /** In Mbps, as the next two. */
  linkSpeed?: number;
  downloadSpeed?: number;
  uploadSpeed?: number;
}

export interface CellularDetails {
  carrier?: string;
  cellularGeneration?: string;
}

export interface NetworkState {
  /** The phone has a network, which says nothing about what lies behind it. */
  connected: boolean;
  /** null: not found out yet. */
  internetReachable: boolean | null;
  type: NetworkType;
  /** Only on a connected network of its type. */
  wifi?: WifiDetails;
  cellular?: CellularDetails;
}

export interface NetworkSource {
  getState(): Promise<NetworkState>;
  /** Tells the current state too, as soon as it is known; ends when the returned function is called. */
  observe(listener: (state: NetworkState) => void): () => void;
}
