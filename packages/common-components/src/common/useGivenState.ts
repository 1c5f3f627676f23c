import { type Dispatch, type SetStateAction, useState } from 'react';

/**
 * State that begins anew whenever the parent gives something else. With the whole `props` as what is given, that is
 * each time the parent draws; a press that the component answers by itself stays.
 */
export function useGivenState<State>(
  given: unknown,
  begin: () => State,
): [State, Dispatch<SetStateAction<State>>] {
  const [known, setKnown] = useState(() => given);
  const [state, setState] = useState(begin);
  // Also for a figure that is none, which never equals itself.
  if (!Object.is(known, given)) {
    setKnown(() => given);
    setState(begin);
  }
  return [state, setState];
}
