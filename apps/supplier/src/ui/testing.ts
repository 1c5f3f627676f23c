import { render, screen } from '@testing-library/react-native';
import { thing, touchCounts } from '@zv/phone/src/testing';
import type { ReactElement } from 'react';
import { View } from 'react-native';

export interface Drawn {
  type: unknown;
  props: { accessible?: boolean; accessibilityLabel?: string; accessibilityRole?: string };
  parent: Drawn | null;
}

/** Whether a screen reader stops at an element. */
export const isStop = ({ type, props }: Drawn) => typeof type === 'string' && props.accessible === true;

/** Whether an iPhone's screen reader reaches an element. It never reaches one inside another. */
export const isReached = ({ parent }: Drawn): boolean => !parent || (!isStop(parent) && isReached(parent));

type Tree = ReturnType<typeof screen.toJSON> | string;

/** All texts on the screen. Nested texts are joined, as the user reads them. */
const textsIn = (tree: Tree): string[] => {
  if (Array.isArray(tree)) return tree.flatMap(textsIn);
  if (tree === null || typeof tree === 'string') return [tree ?? ''];
  const texts = (tree.children ?? []).flatMap(textsIn);
  return tree.type === 'Text' ? [texts.join('')] : texts;
};

/**
 * The value beside each label: the next text, or the part after the colon. If a label appears twice, the
 * first one counts. `after` skips everything above that text.
 */
export function readFacts(after?: string): Record<string, string | undefined> {
  const all = textsIn(screen.toJSON());
  const texts = all.slice(after === undefined ? 0 : all.indexOf(after)).reverse();
  const apart = texts.map((text, at) => [text.replace(/[:：]\s*$/, ''), texts[at - 1]]);
  const inOne = texts.map(text => text.split(/[:：]\s*(\S.*)/s, 2)).filter(({ length }) => length === 2);
  return Object.fromEntries([...apart, ...inOne]);
}

/**
 * Renders a change that no tap has caused. Gives whether touches count right after it on the changed view and
 * on the rest of the page, and a little later on the changed view.
 */
export function touchesAfter(before: ReactElement, after: ReactElement): boolean[] {
  const [button, backArrow] = [thing('撤销申诉'), thing('')];
  const { rerender } = render(before);
  jest.advanceTimersByTime(2000);
  rerender(after);
  // The views of the tests don't know what they contain.
  for (const { instance } of screen.UNSAFE_getAllByType(View))
    if (instance) Object.assign(instance, { contains: (part: unknown) => part === button });
  const now = [touchCounts(300, 600, button), touchCounts(20, 40, backArrow)];
  jest.advanceTimersByTime(600);
  return [...now, touchCounts(300, 600, button)];
}
