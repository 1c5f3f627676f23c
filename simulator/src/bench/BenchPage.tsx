import { type ReactNode, useEffect, useState } from 'react';
import { flushSync } from 'react-dom';

/** Replaces the previous element, and returns how long it took until the new one was on the page. */
export type Draw = (element: ReactNode) => number;

/** Gives figures of the app's piece, `ours`, and of a bare one, `bare`. */
type Case = (draw: Draw) => Promise<{ ours: unknown; bare: unknown }>;

const cases: Record<string, () => Promise<{ measure: Case }>> = {
  cells: () => import('./cells'),
  tick: () => import('./tick'),
  fling: () => import('./fling'),
};

export const median = (values: number[]) => [...values].sort((a, b) => a - b)[Math.floor(values.length / 2)]!;

/** `/measure?case=cells` measures one piece and leaves the figures in `window.benchResult`. */
export function BenchPage() {
  const [element, setElement] = useState<ReactNode>(null);
  useEffect(() => {
    const draw: Draw = next => {
      flushSync(() => setElement(null));
      const started = performance.now();
      flushSync(() => setElement(next));
      // Reading a measure makes the browser lay the page out.
      void document.body.offsetHeight;
      return performance.now() - started;
    };
    const run = async () => {
      const { measure } = await cases[new URLSearchParams(location.search).get('case') ?? 'cells']!();
      Object.assign(window, { benchResult: await measure(draw) });
    };
    void run();
  }, []);
  return element;
}
