import { AppRegistry } from 'react-native';
import { create } from 'zustand';
import { pressHardwareBack } from '@/platform/hardwareBack';
import type { SurveyId } from '@/services/host/contract';
import { host, speakLanguages } from './installHost';
import { parseLaunch, toSearch, type Launch } from './launch';

interface Phone extends Launch {
  /** What the module wants the host's title bar to say. */
  title: string;
  /** Why the screen can't be shown. */
  problem: string;
  /** The survey whose page of the host lies over the screen. */
  survey?: SurveyId;
}

const LEAVING = ['closeScreen', 'leaveCurrentActivity', 'leaveCurrentScreen', 'finishWithResult'];

let glass: HTMLElement;
let application: { unmount(): void } | undefined;

/** The phone on the page: what it shows and which languages it speaks. */
export const usePhone = create<Phone>(() => ({
  ...parseLaunch(window.location.search),
  title: '',
  problem: '',
}));

usePhone.subscribe((phone) =>
  window.history.replaceState(window.history.state, '', toSearch(phone)),
);

// A phone's host acts after the module's call has returned, never in the middle of it.
host.observeCalls(({ operation, args }) => {
  const asked = application;
  setTimeout(() => {
    if (application !== asked) return;
    if (LEAVING.includes(operation)) closeScreen();
    if (operation === 'setScreenTitle') usePhone.setState({ title: String(args[0]) });
    if (operation === 'navigateToSurvey') usePhone.setState({ survey: args[0] as SurveyId });
  });
});

/** Gives the phone the element that the module draws in, and opens what the address asks for. */
export function switchOn(element: HTMLElement): void {
  glass = element;
  const { open, props } = usePhone.getState();
  if (open) openScreen(open, props);
}

export function openScreen(open: string, props: string): void {
  closeScreen();
  const initialProps = parseProps(props);
  let problem = '';
  if (!initialProps) problem = 'The properties are no JSON object.';
  else if (!AppRegistry.getAppKeys().includes(open)) {
    problem = `The module has registered nothing under the name "${open}".`;
  }
  usePhone.setState({ open, props, problem });
  if (problem) return;
  application = AppRegistry.runApplication(open, { rootTag: glass, initialProps }) as never;
  leaveStepForBrowserBack();
}

/** On a narrow page nothing but the screen shows: there the browser's own button is the way back. */
function leaveStepForBrowserBack(): void {
  if (!window.history.state) window.history.pushState('open', '');
}

window.addEventListener('popstate', () => {
  if (!usePhone.getState().open) return;
  goBack();
  if (usePhone.getState().open) leaveStepForBrowserBack();
});

export function closeScreen(): void {
  application?.unmount();
  application = undefined;
  usePhone.setState({ open: null, title: '', problem: '', survey: undefined });
}

/** Back from the host's survey page to the module. */
export function closeSurvey(): void {
  const { os, survey } = usePhone.getState();
  if (survey === undefined) return;
  usePhone.setState({ survey: undefined });
  // Only Android shows the page in place of the module's; on an iPhone the module stays active.
  if (os === 'android') document.dispatchEvent(new Event('visibilitychange'));
}

/** Android's back button: what the module doesn't take closes its screen. */
export function goBack(): void {
  if (usePhone.getState().survey !== undefined) closeSurvey();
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

function parseProps(text: string): object | undefined {
  try {
    const props: unknown = JSON.parse(text);
    return props && typeof props === 'object' && !Array.isArray(props) ? props : undefined;
  } catch {
    return undefined;
  }
}
