import { Children, Fragment, isValidElement, type ReactNode } from 'react';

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
