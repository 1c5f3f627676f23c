import { createContext, type ReactNode, type RefObject, useContext, useEffect, useRef } from 'react';
import { BackHandler } from 'react-native';

/** Whether the press has been dealt with; nobody below hears of it then. */
type Answer = (isBackRemove: boolean) => boolean;

const AnswerContext = createContext<RefObject<Answer | null> | null>(null);

interface Props {
  isBackRemove: boolean;
  remove: () => void;
  children: ReactNode;
}

/** Hears the phone's back key for one entry: its own view answers, or it goes if it may. */
export function BackKeyEntry({ isBackRemove, remove, children }: Props) {
  const answer = useRef<Answer>(null);
  function press() {
    if (answer.current) return answer.current(isBackRemove);
    if (isBackRemove) remove();
    return isBackRemove;
  }
  return (
    <AnswerContext value={answer}>
      {/* Before the children: what they listen for themselves comes first. */}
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

/** A view's own answer to the phone's back key, in place of being taken away at once. */
export function useBackAnswer(answer: Answer) {
  const entry = useContext(AnswerContext);
  useEffect(() => {
    if (entry) entry.current = answer;
  });
}
