import { useCallback, useEffect, useReducer, useRef } from 'react';

/** Gives a function whose task runs once the state that was set along with it has been drawn. */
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
