/** A template tag that leaves out missing values: words`订单行${null}` is "订单行". */
export const words = (parts: TemplateStringsArray, ...values: unknown[]): string =>
  String.raw({ raw: parts }, ...values.map(value => value ?? ''));

/** Shown for a figure while the server has not sent it. */
export const notKnown = '--';

/** A server's figure, or `--` while it is unknown. */
export const figure = (value?: string | number | null): string | number => value ?? notKnown;
