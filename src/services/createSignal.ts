import { createStore } from 'zustand/vanilla';

/** One observable value. */
export interface Signal<Value> {
  get(): Value;
  /** Tells the listeners, unless it is the very same value; changes inside a value tell nobody. */
  set(value: Value): void;
  /** Runs the listener at each change until the returned function is called. */
  subscribe(listener: (value: Value) => void): () => void;
}

export function createSignal<Value>(initialValue: Value): Signal<Value> {
  const store = createStore<Value>(() => initialValue);
  return {
    get: store.getState,
    set: (value) => store.setState(() => value, true),
    subscribe: (listener) => store.subscribe((value) => listener(value)),
  };
}
