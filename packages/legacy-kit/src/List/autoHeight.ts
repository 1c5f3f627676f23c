/** A row as high as its content between two paddings; one number stands for both. */
export const autoHeightStyle = ([top, bottom = top]: number[]) =>
  ({ height: 'auto', paddingTop: top, paddingBottom: bottom }) as const;
