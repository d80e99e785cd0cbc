export interface HardwareBackButton {
  /**
   * The handler answers whether it took the press. The one added last is asked first; a press that
   * nobody takes goes to the host. Returns the function that removes the handler.
   */
  observe(handler: () => boolean): () => void;
}
