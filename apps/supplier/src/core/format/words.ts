/** A text of what a server sent, in which missing values leave their places empty: words`订单行${null}` is "订单行". */
export const words = (parts: TemplateStringsArray, ...values: unknown[]): string =>
  String.raw({ raw: parts }, ...values.map(value => value ?? ''));

/** In place of a figure that hasn't come: nobody knows yet whether there is any. */
export const notKnown = '--';

/** A figure that a server tells, as it is shown before and after its answer. */
export const figure = (value?: string | number | null): string | number => value ?? notKnown;
