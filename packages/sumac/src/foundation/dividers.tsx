import { Children, Fragment, isValidElement, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';

/** The thickness of a thin line. Thinner than a pixel, it would be invisible at some places. */
export const thinLine = (points: number) => (points > 0 ? Math.max(points, StyleSheet.hairlineWidth) : 0);

const isEmpty = (entry: ReactNode) => Children.toArray(entry).every(part => part === '');

/**
 * Puts a divider between neighbouring children. Empty entries are ignored, and a nested list counts as one
 * entry unless `flatten` is set.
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
