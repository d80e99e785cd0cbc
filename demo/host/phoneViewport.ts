/** From this width on, the page has room for its lists of screens and calls beside the phone. */
const WIDE_PAGE = 900;
const FRAME = 44;
const PHONES = { android: { width: 360, height: 780 }, ios: { width: 390, height: 844 } };

/**
 * Tells the module the size of the phone on the page instead of the window's size, and keeps the
 * module's modals, which belong to the page's body, on the phone's screen.
 */
class PhoneViewport extends EventTarget {
  readonly scale = 1;
  width = 0;
  height = 0;

  constructor(private readonly phone: { width: number; height: number }) {
    super();
    this.measure();
    window.addEventListener('resize', () => {
      this.measure();
      this.dispatchEvent(new Event('resize'));
    });
  }

  private measure(): void {
    const framed = window.innerWidth >= WIDE_PAGE;
    this.width = framed ? this.phone.width : window.innerWidth;
    this.height = framed
      ? Math.min(this.phone.height, window.innerHeight - FRAME)
      : window.innerHeight;
    const { style } = document.documentElement;
    style.setProperty('--glass-width', `${this.width}px`);
    style.setProperty('--glass-height', `${this.height}px`);
  }
}

export function installPhoneViewport(os: keyof typeof PHONES): void {
  const viewport = new PhoneViewport(PHONES[os]);
  Object.defineProperty(window, 'visualViewport', { value: viewport, configurable: true });
  Object.defineProperty(window, 'screen', { value: viewport, configurable: true });
}
