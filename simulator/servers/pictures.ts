/**
 * Draws SVG pictures in place of image files. samplePicture and sampleBanner return undefined when
 * the path does not fit their pattern, so a caller can try one function after the other, while
 * cardPicture looks up fixed drawings. Colours follow from the name alone, so a picture looks the
 * same on each request.
 */
const tints = ['#E8F5E9', '#FFF3E0', '#FCE4EC', '#E3F2FD', '#F3E5F5', '#FFFDE7'];
/**
 * Paired with tints by index: both lists must keep the same length, since one hue picks from both.
 */
const inks = ['#2E7D32', '#EF6C00', '#C2185B', '#1565C0', '#6A1B9A', '#F9A825'];

/** Replaces a photograph of goods: the first character of the picture's name on a coloured background. */
export function samplePicture(path: string): string | undefined {
  const name = /^goods\/(.+)\.svg$/.exec(path)?.[1];
  if (!name) return undefined;
  // Spreading splits by code point, so a character made of two UTF-16 units stays whole. The
  // pattern guarantees at least one character.
  const sign = [...name][0]!;
  // Maps the character to one of six colour pairs: "A" has code point 65, and 65 % 6 = 5 picks the
  // last pair.
  const hue = sign.codePointAt(0)! % tints.length;
  return (
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 120 120" width="480" height="480">` +
    `<rect width="120" height="120" fill="${tints[hue]}"/><circle cx="60" cy="60" r="36" fill="${inks[hue]}" opacity=".16"/>` +
    `<text x="60" y="76" font-size="46" text-anchor="middle" fill="${inks[hue]}" font-family="sans-serif">${sign.replace(/[<&]/g, '')}</text></svg>`
  );
}

const grounds = [
  ['#0DAF52', '#8CD9A9'],
  ['#3D8BFF', '#9CC5FF'],
  ['#FF8A3D', '#FFD0A8'],
];

/** A banner with its title. The background fills any frame. */
export function sampleBanner(path: string): string | undefined {
  const name = /^banners\/(.+)\.svg$/.exec(path)?.[1];
  if (!name) return undefined;
  // The length of the name picks the gradient: four characters give 4 % 3 = 1, the second one.
  const [from, to] = grounds[name.length % grounds.length]!;
  return (
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 375 160" preserveAspectRatio="xMinYMid slice" width="750" height="320">` +
    `<defs><linearGradient id="g" x2="1" y2="1"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient></defs>` +
    `<rect width="375" height="160" fill="url(#g)"/><circle cx="320" cy="30" r="70" fill="#fff" opacity=".14"/>` +
    `<circle cx="270" cy="150" r="46" fill="#fff" opacity=".12"/><text x="24" y="76" font-size="24" font-weight="600" ` +
    `fill="#fff" font-family="sans-serif">${name.replace(/[<&]/g, '')}</text><text x="24" y="104" font-size="13" fill="#fff" ` +
    `opacity=".85" font-family="sans-serif">点击查看详情</text></svg>`
  );
}

/**
 * The default size is four times the view box, so a 72 by 72 drawing measures 288 by 288.
 */
const drawing = (width: number, height: number, shapes: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}" width="${width * 4}" height="${height * 4}">${shapes}</svg>`;

/** The component library's default pictures, by their places on the image host. */
const cardPictures: Record<string, string> = {
  'loadError.png': drawing(
    72,
    72,
    '<path fill="#F2F3F5" d="M0 0h72v72H0z"/><path fill="#C9CDD4" d="M18 22h36v28H18zm3 3v17l9-9 7 7 5-5 9 9V25zm23 3a3 3 0 1 1 0 6 3 3 0 0 1 0-6z" fill-rule="evenodd"/>',
  ),
  'empty/loadError.png': drawing(
    52,
    56,
    '<path fill="#FDEFD9" d="M0 0h52v56H0z"/><path fill="#E2573C" d="M0 32q26 8 52 0v24H0z"/>',
  ),
  'icon/target_reached@3x.png': drawing(
    92,
    68,
    '<g transform="rotate(-14 46 34)" fill="none" stroke="#30C790" opacity=".5"><rect x="12" y="18" width="68" height="32" rx="6" stroke-width="3"/>' +
      '<text x="46" y="41" font-size="18" font-weight="700" text-anchor="middle" fill="#30C790" stroke="none" font-family="sans-serif">已达成</text></g>',
  ),
  'question_tip_bg@3x.png': drawing(
    375,
    60,
    '<defs><linearGradient id="g"><stop stop-color="#C8372D"/><stop offset="1" stop-color="#E9743B"/></linearGradient></defs>' +
      '<path fill="url(#g)" d="M0 0h375v60H0z"/><circle cx="340" cy="6" r="44" fill="#fff" opacity=".1"/>',
  ),
};

/**
 * The leading cards/ is optional, as replace leaves a path without it unchanged. The rest must
 * equal a key exactly.
 */
export const cardPicture = (path: string): string | undefined => cardPictures[path.replace(/^cards\//, '')];
