import { Children, Fragment, isValidElement, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';

/** How thick to draw a line of half a point or so: on a coarse screen it would come and go with its place. */
export const thinLine = (points: number) => (points > 0 ? Math.max(points, StyleSheet.hairlineWidth) : 0);

const isEmpty = (entry: ReactNode) => Children.toArray(entry).every(part => part === '');

/**
 * The children with a divider between neighbours. Empty entries count for nothing; a nested list counts
 * as one entry unless lists are flattened.
 */
export function withDividers(children: ReactNode, divider: ReactNode, flatten = false): ReactNode[] {
  const entries: ReactNode[] = flatten
    ? Children.toArray(children)
    : Array.isArray(children)
      ? children
      : [children];
  return entries
    .map((entry, at) => ({ entry, key: (isValidElement(entry) && entry.key) || `.${at}` }))
    .filter(({ entry }) => !isEmpty(entry))
    .map(({ entry, key }, at) => (
      <Fragment key={key}>
        {at > 0 ? divider : null}
        {entry}
      </Fragment>
    ));
}
