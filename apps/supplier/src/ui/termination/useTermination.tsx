import type { History } from '@zv/host';
import { useRef, useState } from 'react';
import { useIsOpen } from '../useIsOpen';
import { useGuarded } from '../useSubmit';
import { fetchQuitApplyInfo, type QuitApplyInfo } from './api';
import { TerminationPrompt } from './TerminationPrompt';

interface Options {
  history: History;
  /** False while another screen is on top. A late answer then opens nothing. */
  isShown: boolean;
  /** Called if a request is already under way. */
  showProgress?: (info: QuitApplyInfo) => void;
}

/** Starts or restarts the request to end the contract. The server decides which screen comes next. */
export function useTermination({ history, isShown, showProgress }: Options) {
  const [info, setInfo] = useState<QuitApplyInfo>();
  const [isPrompted, setPrompted] = useState(false);
  const goesOn = useRef(false);
  const isOnTop = useIsOpen(isShown);

  const [begin, isBeginning] = useGuarded(async (restart?: { resetApply: true }) => {
    const answer = await fetchQuitApplyInfo(restart);
    if (!answer || !isOnTop()) return;
    setInfo(answer);
    if (answer.jumpPage === 0) history.push('WalkOff', { ...answer, pushType: '0' });
    else if (answer.jumpPage === 1) setPrompted(true);
    else showProgress?.(answer);
  });

  const prompt = (
    <TerminationPrompt
      visible={isPrompted}
      contractEndTime={info?.contractEndTime}
      onClose={() => setPrompted(false)}
      onNext={() => {
        goesOn.current = true;
        setPrompted(false);
      }}
      onClosed={() => {
        if (goesOn.current) history.push('WalkOffDetails', { ...info, pushType: '1' });
        goesOn.current = false;
      }}
    />
  );
  return { begin, isBeginning, prompt };
}
