/** A picture of the sample servers. */
export const goodsPicture = (name: string) =>
  `${location.origin}/images/goods/${encodeURIComponent(name)}.svg`;
