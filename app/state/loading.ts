import { useSelector } from 'react-redux';

/** How many runs of each effect are on their way, by action type. */
export type LoadingState = Record<string, number>;

export function loadingReducer(
  state: LoadingState = {},
  { type, payload }: { type: string; payload?: unknown },
): LoadingState {
  if (type !== 'loading/start' && type !== 'loading/end') return state;
  const effect = payload as string;
  return { ...state, [effect]: (state[effect] ?? 0) + (type === 'loading/start' ? 1 : -1) };
}

/** Whether an effect runs, by its action type ("msg/getList"). */
export const useLoading = (effect: string): boolean =>
  useSelector(({ loading }: { loading: LoadingState }) => (loading[effect] ?? 0) > 0);
