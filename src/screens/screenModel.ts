import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { useStore } from 'zustand';
import { createStore, type StoreApi } from 'zustand/vanilla';

/**
 * What a screen knows and does, without React: its state, and its operations as methods. The views draw fields of the
 * state and call the operations. Timers and listeners belong to the model and end with it.
 */
export abstract class ScreenModel<State extends object> {
  readonly store: StoreApi<State>;
  private readonly endings: (() => void)[] = [];

  constructor(initial: State) {
    this.store = createStore(() => initial);
  }

  protected get state(): State {
    return this.store.getState();
  }

  protected set(changes: Partial<State>): void {
    this.store.setState(changes);
  }

  /** Keeps the way to end a timer or listener until the screen closes. */
  protected untilClosed(end: () => void): void {
    this.endings.push(end);
  }

  /** The screen came to the front: when it opens, and each time a screen above it closes. */
  onFocus(): void {}
  onBlur(): void {}

  close(): void {
    for (const end of this.endings.splice(0)) end();
  }
}

/** The model of the screen that calls this: made when the screen opens, closed with it. */
export const useScreenModel = <Model extends ScreenModel<object>>(create: () => Model): Model => {
  const [model] = useState(create);
  useEffect(() => () => model.close(), [model]);
  // The compiler leaves hooks' callbacks alone only when they are stable.
  useFocusEffect(
    useCallback(() => {
      model.onFocus();
      return () => model.onBlur();
    }, [model]),
  );
  return model;
};

/**
 * A field of a model's state for drawing with. Views read the state only through this: React Compiler remembers what a
 * method or getter answered, and the page would show the old answer for ever. `select` picks values and builds none.
 */
export const useModelState = <State extends object, Value>(
  model: ScreenModel<State>,
  select: (state: State) => Value,
): Value => useStore(model.store, select);
