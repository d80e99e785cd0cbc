import { AppRegistry } from 'react-native';
import { create } from 'zustand';
import { AppRegistryComponent } from '@/app/AppRegistryComponent';
import { pressHardwareBack } from '@/platform/hardwareBack';
import { hostScreens, openings, type HostScreenContent } from './hostScreens';
import { host, speakLanguages } from './installHost';
import { parseLaunch, toSearch, type Launch } from './launch';
import { finishSurvey } from './surveyIds';

type OpenScreen = Pick<Launch, 'open' | 'props'>;

interface Phone extends Launch {
  /** The module's screens to which the host returns, the lowest first. */
  below: OpenScreen[];
  /** What the module wants the host's title bar to say. */
  title: string;
  /** Why the screen can't be shown. */
  problem: string;
  /** The host's own screen that lies over the module's. */
  hostScreen?: HostScreenContent;
}

const LEAVING = ['closeScreen', 'leaveCurrentActivity', 'leaveCurrentScreen', 'finishWithResult'];
/** Where the promoter is checked in when the products are opened outside of a visit. */
const USUAL_SHOP = 7;

let glass: HTMLElement | undefined;
let application: { unmount(): void } | undefined;

/** The phone on the page: what it shows and which languages it speaks. */
export const usePhone = create<Phone>(() => ({
  ...parseLaunch(window.location.search),
  below: (window.history.state as Pick<Phone, 'below'> | null)?.below ?? [],
  title: '',
  problem: '',
}));

usePhone.subscribe((phone) => {
  const { below } = phone;
  window.history.replaceState(window.history.state && { below }, '', toSearch(phone));
});

// A phone's host acts after the module's call has returned, never in the middle of it.
host.observeCalls(({ operation, args }) => {
  const asked = application;
  setTimeout(() => {
    if (application !== asked) return;
    if (operation === 'finishWithResult') {
      finishSurvey(parseProps(usePhone.getState().props)?.surveyId);
    }
    if (LEAVING.includes(operation)) closeScreen();
    if (operation === 'setScreenTitle') usePhone.setState({ title: String(args[0]) });
    if (operation in hostScreens) {
      usePhone.setState({ hostScreen: hostScreens[operation](...(args as never[])) });
    }
    if (operation in openings) {
      const { open, props } = openings[operation](...(args as never[]));
      openOver(open, JSON.stringify(props));
    }
  });
});

/** Gives the phone the element that the module draws in, and opens what the address asks for. */
export function switchOn(element: HTMLElement): void {
  // A changed source draws the page anew, and the open screen should keep its state.
  if (glass === element) return;
  glass = element;
  const { open, props, below } = usePhone.getState();
  if (open) show(open, props, below);
}

export const openScreen = (open: string, props: string): void => show(open, props, []);

/** Opens a screen from which the host returns to the one that is open now. */
export function openOver(open: string, props: string): void {
  const { open: openBefore, props: propsBefore, below } = usePhone.getState();
  const before = openBefore ? [{ open: openBefore, props: propsBefore }] : [];
  show(open, props, [...below, ...before]);
}

function show(open: string, props: string, below: OpenScreen[]): void {
  clear();
  const initialProps = parseProps(props);
  let problem = '';
  if (!initialProps) problem = 'The properties are no JSON object.';
  else if (!AppRegistry.getAppKeys().includes(open)) {
    problem = `The module has registered nothing under the name "${open}".`;
  }
  usePhone.setState({ open, props, below, problem });
  if (problem) return;
  if (open === AppRegistryComponent.PRODUCTS_SCREEN) void host.enterShop(USUAL_SHOP);
  application = AppRegistry.runApplication(open, { rootTag: glass!, initialProps }) as never;
  leaveStepForBrowserBack();
}

/** On a narrow page nothing but the screen shows: there the browser's own button is the way back. */
function leaveStepForBrowserBack(): void {
  const { below } = usePhone.getState();
  if (!window.history.state) window.history.pushState({ below }, '');
}

window.addEventListener('popstate', () => {
  if (!usePhone.getState().open) return;
  goBack();
  if (usePhone.getState().open) leaveStepForBrowserBack();
});

/** Leaves the open screen for the one below it. */
export function closeScreen(): void {
  const { below } = usePhone.getState();
  const last = below.at(-1);
  if (last?.open) show(last.open, last.props, below.slice(0, -1));
  else clear();
}

function clear(): void {
  application?.unmount();
  application = undefined;
  usePhone.setState({ open: null, below: [], title: '', problem: '', hostScreen: undefined });
}

/** Back from the host's own screen to the module. */
export function closeHostScreen(): void {
  const { os, hostScreen } = usePhone.getState();
  if (!hostScreen) return;
  usePhone.setState({ hostScreen: undefined });
  // Only Android shows that screen in place of the module's; on an iPhone the module stays active.
  if (os === 'android') document.dispatchEvent(new Event('visibilitychange'));
}

/** Android's back button: what the module doesn't take closes its screen. */
export function goBack(): void {
  if (usePhone.getState().hostScreen) closeHostScreen();
  else if (!pressHardwareBack()) closeScreen();
}

export function changeLanguage(language: string): void {
  usePhone.setState({ languages: [language] });
  speakLanguages([language]);
}

/** Another phone is another process: the module is loaded anew. */
export function changePhone(os: Launch['os']): void {
  window.location.search = toSearch({ ...usePhone.getState(), os });
}

function parseProps(text: string): Record<string, unknown> | undefined {
  try {
    const props: unknown = JSON.parse(text);
    return props && typeof props === 'object' && !Array.isArray(props)
      ? (props as Record<string, unknown>)
      : undefined;
  } catch {
    return undefined;
  }
}
