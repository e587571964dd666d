import type {Action} from 'redux';
import type {RootState} from '@/store/root-state';

/** A plain action goes to the reducers, an effect is run and its result handed back. */
export interface AppDispatch {
  <A extends Action<string>>(action: A): A;
  <Result>(effect: Effect<Result>): Result;
}

export type Effect<Result = void> = (
  dispatch: AppDispatch,
  getState: () => RootState,
) => Result;
