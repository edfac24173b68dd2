import { LoadedValue } from '../state/LoadedValue';
import { loadForUser } from './loadForUser';
import { sessionEndObservable } from './signedInUser';

/** A value that belongs to the signed-in user. It is reset when the session ends. */
export function userValue<Value>(initial: Value): LoadedValue<Value> {
  const value = new LoadedValue(initial, loadForUser);
  sessionEndObservable.subscribe(() => value.reset());
  return value;
}
