export interface HardwareBackButton {
  /**
   * The handler answers whether it took the press. The handler added last is asked first; if none
   * takes the press, the host gets it. Returns the function that removes the handler.
   */
  observe(handler: () => boolean): () => void;
}
