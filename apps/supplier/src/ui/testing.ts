export interface Drawn {
  type: unknown;
  props: { accessible?: boolean; accessibilityLabel?: string; accessibilityRole?: string };
  parent: Drawn | null;
}

/** Whether a reader may stop at an element. */
export const isStop = ({ type, props }: Drawn) => typeof type === 'string' && props.accessible === true;

/** Whether an iPhone's reader gets to an element: it never does to one within another. */
export const isReached = ({ parent }: Drawn): boolean => !parent || (!isStop(parent) && isReached(parent));
