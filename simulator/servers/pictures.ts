const tints = ['#E8F5E9', '#FFF3E0', '#FCE4EC', '#E3F2FD', '#F3E5F5', '#FFFDE7'];
const inks = ['#2E7D32', '#EF6C00', '#C2185B', '#1565C0', '#6A1B9A', '#F9A825'];

/** A stand-in for a photograph of goods: a tinted ground with the first sign of the picture's name. */
export function samplePicture(path: string): string | undefined {
  const name = /^goods\/(.+)\.svg$/.exec(path)?.[1];
  if (!name) return undefined;
  const sign = [...name][0]!;
  const hue = sign.codePointAt(0)! % tints.length;
  return (
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 120 120" width="480" height="480">` +
    `<rect width="120" height="120" fill="${tints[hue]}"/><circle cx="60" cy="60" r="36" fill="${inks[hue]}" opacity=".16"/>` +
    `<text x="60" y="76" font-size="46" text-anchor="middle" fill="${inks[hue]}" font-family="sans-serif">${sign.replace(/[<&]/g, '')}</text></svg>`
  );
}
