/*
 * Turns each pair of label and value into a `Field`; the label is also the React key, so labels
 * must differ.
 */
import type { ComponentProps, ReactNode } from 'react';
import { Field } from './Field';

export type Fact = readonly [label: string, value?: ReactNode];

interface Props extends Pick<ComponentProps<typeof Field>, 'isLong' | 'isApart'> {
  facts: readonly Fact[];
}

/** Several labels with their values. */
export const Facts = ({ facts, ...look }: Props) =>
  facts.map(([label, value]) => (
    <Field key={label} {...look} label={label}>
      {value}
    </Field>
  ));
