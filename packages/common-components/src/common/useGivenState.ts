import { type Dispatch, type SetStateAction, useState } from 'react';

/**
 * State that is reset whenever `given` changes. With the whole `props` as `given`, each render of the parent
 * resets it.
 */
export function useGivenState<State>(
  given: unknown,
  begin: () => State,
): [State, Dispatch<SetStateAction<State>>] {
  const [known, setKnown] = useState(() => given);
  const [state, setState] = useState(begin);
  // `Object.is`, because NaN is never equal to itself with `===`.
  if (!Object.is(known, given)) {
    setKnown(() => given);
    setState(begin);
  }
  return [state, setState];
}
