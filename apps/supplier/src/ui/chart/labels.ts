/** An estimate: Chinese characters are as wide as the font size, others a little more than half of that. */
export const textWidth = (text: string, size: number) =>
  [...text].reduce((width, sign) => width + (sign > '\u2e80' ? 1 : 0.58) * size, 0);

const room = 4;

/** All labels, or only every second, third… so that no two overlap. */
export function spaced<T extends { place: number; size: number }>(labels: T[]): T[] {
  for (let stride = 1; ; stride += 1) {
    const shown = labels.filter((_, at) => at % stride === 0);
    const isClear = shown.every(({ place, size }, at) => {
      const before = shown[at - 1];
      return !before || place - before.place >= (size + before.size) / 2 + room;
    });
    if (isClear) return shown;
  }
}
