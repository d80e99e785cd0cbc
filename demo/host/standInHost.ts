import type { HostBridge, HostModuleName, HostModules, SurveyId } from '@/services/host/contract';
import { NativeEventType } from '@/services/host/NativeEventType';
import { createHostAnswers } from './hostAnswers';

export interface HostCall {
  module: HostModuleName;
  operation: string;
  args: unknown[];
}

export interface StandInHost extends HostBridge {
  /** Every call that the module made, oldest first. */
  calls: HostCall[];
  emit(eventName: string, payload?: unknown): void;
  /**
   * From now on, the operation answers this value; an Error makes it fail. With `argument`, this is
   * so only for calls that start with that argument:
   * `set('FeatureToggle', 'getValue', 'true', 'mobile.rn.store.hub.enabled')`.
   */
  set(module: HostModuleName, operation: string, value: unknown, argument?: string | number): void;
  /** Makes the host one that lacks this module. */
  remove(module: HostModuleName): void;
  observeCalls(listener: (call: HostCall) => void): () => void;
  /** Answers a survey as the user does on the host's own page, so that it is no longer pending. */
  answerSurvey(surveyId: SurveyId): void;
  /** Checks the user in at this shop, unless there is a check-in already. */
  enterShop(posId: number): Promise<void>;
  /** Forgets all calls and changed answers, but keeps all listeners. */
  reset(): void;
}

type Operation = (...args: unknown[]) => unknown;

const ANSWERED_SURVEYS = 'stand-in-host/answered-surveys';

const getKey = (module: string, operation: string, argument?: unknown) =>
  JSON.stringify([module, operation, argument]);

/**
 * Plays the host app. It has realistic answers that can be changed, and keeps every call.
 * `client` is the tenant's server; `memory` stores what has to outlive a reload of the page.
 */
export function createStandInHost(client: string, memory?: Storage): StandInHost {
  const handlers = new Map<string, Set<(payload?: unknown) => void>>();
  const emit = (eventName: string, payload?: unknown) =>
    handlers.get(eventName)?.forEach((handler) => handler(payload));
  const answeredSurveys = new Set<string>(JSON.parse(memory?.getItem(ANSWERED_SURVEYS) ?? '[]'));
  const createAnswers = () =>
    createHostAnswers(client, emit, (surveyId) => answeredSurveys.has(String(surveyId)), memory);
  let answers = createAnswers();
  const changed = new Map<string, unknown>();
  const callListeners = new Set<(call: HostCall) => void>();
  const calls: HostCall[] = [];
  const modules = new Map<HostModuleName, object>();

  const answer = (module: HostModuleName, operation: string): Operation => {
    return (...args) => {
      const call = { module, operation, args };
      calls.push(call);
      callListeners.forEach((listener) => listener(call));
      const forAll = getKey(module, operation);
      const key = [getKey(module, operation, args[0]), forAll].find((each) => changed.has(each));
      if (!key) {
        const operations = answers[module] as unknown as Record<string, Operation>;
        return operations[operation](...args);
      }

      const value = changed.get(key);
      const callback = args.at(-1);
      if (typeof callback === 'function') return callback(value);
      if (value instanceof Error) {
        if (isSynchronous(module, operation)) throw value;
        return Promise.reject(value);
      }
      return Promise.resolve(value);
    };
  };

  for (const name of Object.keys(answers) as HostModuleName[]) {
    const operations = Object.keys(answers[name]).map((operation) => [
      operation,
      answer(name, operation),
    ]);
    modules.set(name, Object.fromEntries(operations));
  }

  return {
    calls,
    getModule: <Name extends HostModuleName>(name: Name) =>
      modules.get(name) as HostModules[Name] | undefined,
    listen: (eventName, handler) => {
      const ofEvent = handlers.get(eventName) ?? new Set();
      handlers.set(eventName, ofEvent.add(handler));
      return () => ofEvent.delete(handler);
    },
    emit,
    set: (module, operation, value, argument) =>
      changed.set(getKey(module, operation, argument), value),
    remove: (module) => modules.delete(module),
    observeCalls: (listener) => {
      callListeners.add(listener);
      return () => callListeners.delete(listener);
    },
    answerSurvey: (surveyId) => {
      answeredSurveys.add(String(surveyId));
      memory?.setItem(ANSWERED_SURVEYS, JSON.stringify([...answeredSurveys]));
      emit(NativeEventType.SUBMITTED_SURVEY_EVENT);
    },
    enterShop: async (posId) => {
      const { getCheckInPos, toggleCheckIn } = answers.CheckInModule;
      if (!(await getCheckInPos())) await toggleCheckIn(posId);
    },
    reset: () => {
      calls.length = 0;
      changed.clear();
      answeredSurveys.clear();
      answers = createAnswers();
    },
  };
}

/** Whether an operation returns no promise, and so throws its error directly. */
function isSynchronous(module: HostModuleName, operation: string): boolean {
  return (
    [
      'Logger',
      'NativeNavigation',
      'CrashLyticsReporterModule',
      'NetworkListener',
      'Instana',
    ].includes(module) || operation === 'track'
  );
}
