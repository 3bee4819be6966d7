import { freeze, type UnknownAction } from '@reduxjs/toolkit';
import { useSelector } from 'react-redux';
import { registerEffect, registerReducer, type StoreState, store } from './store';

/** Carries the result's type of the effect that an action starts. */
declare const result: unique symbol;

type ModelAction = { type: string; payload: unknown };

export type EffectAction<Result> = ModelAction & { [result]?: Result };

type Creator<P, A> = [P] extends [undefined]
  ? () => A
  : undefined extends P
    ? (payload?: P) => A
    : (payload: P) => A;

// biome-ignore lint/suspicious/noExplicitAny: the payload's type is taken from each reducer as written.
type Reducers<State> = Record<string, (state: State, payload: any) => Partial<State>>;
// biome-ignore lint/suspicious/noExplicitAny: the payload's type is taken from each effect as written.
type Effects = Record<string, (payload: any) => Promise<unknown>>;

type ReducerActions<R> = {
  [K in keyof R]: R[K] extends (state: never, ...payload: infer P) => unknown
    ? Creator<P[0], ModelAction>
    : never;
};
type EffectActions<E> = {
  [K in keyof E]: E[K] extends (...payload: infer P) => Promise<infer Result>
    ? Creator<P[0], EffectAction<Result>>
    : never;
};

interface ModelBase<State> {
  namespace: string;
  /** The model's state now. Records in it are frozen: copy, never change. */
  getState: () => State;
}

const read = <State>(state: StoreState, namespace: string, initial: State) =>
  (state[namespace] as State | undefined) ?? initial;

/**
 * A namespaced part of the shared state. Each of `reducers` yields the members that change, at once;
 * `withEffects` adds the asynchronous steps, which may use the reducers' actions:
 *
 *     const base = defineModel('staff', { list: [] as Clerk[] }, {
 *       setList: (_state, list: Clerk[]) => ({ list }),
 *     });
 *     export const staff = withEffects(base, {
 *       async getList(storeId: string) { dispatch(base.setList(await getStaff(storeId))); },
 *     });
 */
export function defineModel<State extends object, R extends Reducers<State>>(
  namespace: string,
  initial: State,
  reducers: R,
): ModelBase<State> & ReducerActions<R> {
  registerReducer(namespace, (state: State = initial, { type, payload }: UnknownAction) => {
    const name = type.startsWith(`${namespace}/`) ? type.slice(namespace.length + 1) : '';
    const reduce = Object.hasOwn(reducers, name) ? reducers[name] : undefined;
    return reduce ? freeze({ ...state, ...reduce(state, payload) }, true) : state;
  });
  const actions = Object.keys(reducers).map((name) => [
    name,
    (payload: unknown): ModelAction => ({ type: `${namespace}/${name}`, payload }),
  ]);
  return {
    namespace,
    getState: () => read(store.getState(), namespace, initial),
    ...(Object.fromEntries(actions) as ReducerActions<R>),
  };
}

export function withEffects<B extends { namespace: string }, E extends Effects>(
  base: B,
  effects: E,
): B & EffectActions<E> {
  const actions = Object.entries(effects).map(([name, run]) => {
    const type = `${base.namespace}/${name}`;
    registerEffect(type, run);
    return [name, (payload: unknown): ModelAction => ({ type, payload })];
  });
  return { ...base, ...(Object.fromEntries(actions) as EffectActions<E>) };
}

/** Changes the shared state, or runs an effect and yields its result. */
export function dispatch<Result>(action: EffectAction<Result>): Promise<Result>;
export function dispatch(action: ModelAction): unknown;
export function dispatch(action: ModelAction): unknown {
  return store.dispatch(action);
}

/** A model's state, or what `select` takes of it, followed by the component. */
export function useModel<State>(model: ModelBase<State>): State;
export function useModel<State, Part>(model: ModelBase<State>, select: (state: State) => Part): Part;
export function useModel<State, Part>(model: ModelBase<State>, select?: (state: State) => Part) {
  return useSelector(() => (select ? select(model.getState()) : model.getState()));
}
