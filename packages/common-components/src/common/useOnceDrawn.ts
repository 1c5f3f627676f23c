import { useCallback, useEffect, useReducer, useRef } from 'react';

/** Returns a function that runs a task after the next render, so that new state is visible by then. */
export function useOnceDrawn(): (task: () => void) => void {
  const tasks = useRef<(() => void)[]>([]);
  const [, draw] = useReducer((count: number) => count + 1, 0);
  useEffect(() => {
    for (const task of tasks.current.splice(0)) task();
  });
  return useCallback(task => {
    tasks.current.push(task);
    draw();
  }, []);
}
