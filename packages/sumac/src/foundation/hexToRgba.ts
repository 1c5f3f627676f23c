/** "#rgb" or "#rrggbb" with an opacity from 0 to 1. */
export function hexToRgba(colour: string, opacity: number): string {
  const digits = colour.replace('#', '');
  const full = digits.length === 3 ? [...digits].map(digit => digit + digit).join('') : digits;
  const channel = (at: number) => Number.parseInt(full.slice(at, at + 2), 16);
  return `rgba(${channel(0)}, ${channel(2)}, ${channel(4)}, ${opacity})`;
}
