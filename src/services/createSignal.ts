import { createStore } from 'zustand/vanilla';

/** An observable value. */
export interface Signal<Value> {
  get(): Value;
  /** Tells the listeners of a new value. An object that was only changed inside isn't new. */
  set(value: Value): void;
  /** Runs the listener at each change, until the returned function is called. */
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
