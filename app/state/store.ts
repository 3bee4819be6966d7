import {
  combineReducers,
  configureStore,
  type Middleware,
  type Reducer,
  Tuple,
  type UnknownAction,
} from '@reduxjs/toolkit';
import { HandledFailure, reporter } from './failure';
import { type LoadingState, loadingReducer } from './loading';

export type StoreState = { loading: LoadingState; [namespace: string]: unknown };

const reducers: Record<string, Reducer> = { loading: loadingReducer };
const effects = new Map<string, (payload: unknown) => Promise<unknown>>();
let combined = combineReducers(reducers);

/** General settings of the backend outlive a login; everything else belongs to the user. */
const kept = ['loading', 'configCenter'];
const FORGET = 'app/forgetUser';

const withoutUser = (state: object = {}) =>
  Object.fromEntries(Object.entries(state).filter(([namespace]) => kept.includes(namespace)));

const root = (state: Partial<StoreState> | undefined, action: UnknownAction) =>
  combined(action.type === FORGET ? withoutUser(state) : state, action) as StoreState;

/** Runs effects, marks them as loading and hands their failures to the one failure handler. */
const runEffects: Middleware = () => (next) => (action) => {
  const { type, payload } = action as UnknownAction;
  const effect = effects.get(type);
  if (!effect) return next(action);
  const done = run(type, () => effect(payload));
  // A failure has been reported by then; whoever awaits the run still sees it end.
  done.catch(() => {});
  return done;
};

async function run(type: string, effect: () => Promise<unknown>) {
  const report = reporter();
  store.dispatch({ type: 'loading/start', payload: type });
  try {
    return await effect();
  } catch (failure) {
    if (failure instanceof HandledFailure) throw failure;
    report(failure);
    throw new HandledFailure(failure);
  } finally {
    store.dispatch({ type: 'loading/end', payload: type });
  }
}

export const store = configureStore({
  reducer: root,
  // The default checks walk through every record at each action. Records are frozen anyway.
  middleware: () => new Tuple(runEffects),
  devTools: false,
});

const taken = new Set(['loading']);

/** Two models of one namespace, or two of its effects with one name, would silently replace each other. */
function take(name: string) {
  if (taken.has(name)) throw new Error(`"${name}" is defined twice`);
  taken.add(name);
}

/** Files that are loaded again, as by a hot reload, define their models anew. */
export const allowNewModels = () => taken.clear();

/**
 * Models join when their code is loaded, the login screen's first. On phones that happens at the first use,
 * often while a screen is being drawn: so nobody is told, and a model's state stands from the next action on.
 */
export function registerReducer(namespace: string, reducer: Reducer) {
  take(namespace);
  reducers[namespace] = reducer;
  combined = combineReducers(reducers);
}

export function registerEffect(type: string, effect: (payload: unknown) => Promise<unknown>) {
  take(type);
  effects.set(type, effect);
}

/** Drops what the last user loaded. */
export const forgetUser = () => {
  store.dispatch({ type: FORGET });
};
