import { createContext, type ReactNode, type RefObject, useContext, useEffect, useRef } from 'react';
import { BackHandler } from 'react-native';

/** Returns whether the press has been handled. If so, no lower view gets it. */
type Answer = (isBackRemove: boolean) => boolean;

const AnswerContext = createContext<RefObject<Answer | null> | null>(null);

interface Props {
  isBackRemove: boolean;
  remove: () => void;
  children: ReactNode;
}

/** Passes the phone's back key to the view in an entry, or removes the entry if that is allowed. */
export function BackKeyEntry({ isBackRemove, remove, children }: Props) {
  const answer = useRef<Answer>(null);
  function press() {
    if (answer.current) return answer.current(isBackRemove);
    if (isBackRemove) remove();
    return isBackRemove;
  }
  return (
    <AnswerContext value={answer}>
      {/* Before the children, so that their own listeners are called first. */}
      <BackKey press={press} />
      {children}
    </AnswerContext>
  );
}

function BackKey({ press }: { press: () => boolean }) {
  const latest = useRef(press);
  latest.current = press;
  useEffect(() => {
    const listener = BackHandler.addEventListener('hardwareBackPress', () => latest.current());
    return () => listener.remove();
  }, []);
  return null;
}

/** Lets a view handle the phone's back key itself, instead of being removed. */
export function useBackAnswer(answer: Answer) {
  const entry = useContext(AnswerContext);
  useEffect(() => {
    if (entry) entry.current = answer;
  });
}
