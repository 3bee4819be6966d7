import { useSelector } from 'react-redux';

/** How many runs are on their way: of all effects, of each namespace and of each action type. */
export interface LoadingState {
  global: number;
  models: Record<string, number>;
  effects: Record<string, number>;
}

const idle: LoadingState = { global: 0, models: {}, effects: {} };

export function loadingReducer(state = idle, action: { type: string; payload?: unknown }): LoadingState {
  if (action.type !== 'loading/start' && action.type !== 'loading/end') return state;
  const type = action.payload as string;
  const namespace = type.slice(0, type.indexOf('/'));
  const change = action.type === 'loading/start' ? 1 : -1;
  const count = (record: Record<string, number>, key: string) => ({
    ...record,
    [key]: (record[key] ?? 0) + change,
  });
  return {
    global: state.global + change,
    models: count(state.models, namespace),
    effects: count(state.effects, type),
  };
}

/** Whether an effect runs: any, one of a namespace ("msg"), or one by its action type ("msg/getList"). */
export const useLoading = (what?: string): boolean =>
  useSelector(({ loading }: { loading: LoadingState }) => {
    if (!what) return loading.global > 0;
    return ((what.includes('/') ? loading.effects : loading.models)[what] ?? 0) > 0;
  });
