/*
 * Holds the glyphs as SVG path data, put together when the module loads. The shared shapes are
 * plain strings, so one shape can be stroked through `line`, filled as it is, or joined with
 * others into a single path. Joining is what makes holes: `Drawing` fills each string by the
 * even-odd rule, so a shape cuts only into the string it belongs to. Separate entries of a glyph
 * are painted over one another in list order.
 */
import type { Outline } from '../Icon/Drawing';

// Glyphs are drawn on a grid of 48. A `line` is a stroke with round ends. A text is a filled shape, in which
// inner shapes are cut out.
const line = (path: string): Outline => ({ line: path });
/**
 * Two half circles from the leftmost point and back, since a single arc that ends where it starts
 * draws nothing. The arc flags need no separators: with a radius of 20, `1040` reads as 1, 0 and
 * 40.
 */
const disc = (x: number, y: number, r: number) =>
  `M${x - r} ${y}a${r} ${r} 0 10${2 * r} 0a${r} ${r} 0 10${-2 * r} 0z`;
/**
 * A square centred on the grid, drawn clockwise from the top left, where `from` is its distance to
 * the grid's edge. `side` is the straight part between the corners: `square(6, 3)` gives 48 - 12 -
 * 6 = 30 and spans 6 to 42.
 */
const square = (from: number, corner: number) => {
  const side = 48 - 2 * from - 2 * corner;
  const arc = (x: number, y: number) => `a${corner} ${corner} 0 01${x} ${y}`;
  return `M${from + corner} ${from}h${side}${arc(corner, corner)}v${side}${arc(-corner, corner)}h${-side}${arc(-corner, -corner)}v${-side}${arc(corner, -corner)}z`;
};

/**
 * Half of the line width of 3.5 lies outside the path, so the ring reaches 18.25 + 1.75 = 20, the
 * radius of `fullDisc`.
 */
const ring = line(disc(24, 24, 18.25));
const frame = line(square(6, 3));
const fullDisc = disc(24, 24, 20);
/**
 * Starts at 4.25 because the stroke of `frame` reaches 6 - 1.75 = 4.25, which makes both squares
 * equally large.
 */
const fullSquare = square(4.25, 4);

const minus = 'M16 24h16';
const plus = `${minus}M24 16v16`;
const cross = 'M18.5 18.5l11 11M29.5 18.5l-11 11';

/**
 * The cuts are closed shapes to be joined to `fullDisc` or `fullSquare`. This bar is 3.5 high,
 * like a drawn line.
 */
const minusCut = 'M15.5 22.25h17v3.5h-17z';
/**
 * One outline around the whole plus. Two crossing bars would overlap in the middle, and the
 * even-odd rule would fill that spot again.
 */
const plusCut = 'M22.25 15.5h3.5v6.75h6.75v3.5h-6.75v6.75h-3.5v-6.75H15.5v-3.5h6.75z';
const crossCut =
  'M28.8 16.8l2.4 2.4-4.7 4.8 4.7 4.8-2.4 2.4-4.8-4.7-4.8 4.7-2.4-2.4 4.7-4.8-4.7-4.8 2.4-2.4 4.8 4.7z';
const tickCut = 'M13.8 25.5l7.6 7.7 13.3-14-2.6-2.4-10.7 11.4-5.2-5.1z';

const star = 'M24 6.5l4.8 12.4 13.3.7L31.8 28l3.4 12.9L24 33.7l-11.2 7.2L16.2 28 5.9 19.6l13.3-.7z';
/**
 * The filled gear is also stroked, to reach as far out as the outlined one. Its hole is not part
 * of the stroked path, so it keeps its radius of 6.
 */
const gear =
  'M20.9 10.4l.5-4.7h5.2l.5 4.7 4.3 1.7 3.7-2.9 3.7 3.7-2.9 3.7 1.7 4.3 4.7.5v5.2l-4.7.5-1.7 4.3 2.9 3.7-3.7 3.7-3.7-2.9-4.3 1.7-.5 4.7h-5.2l-.5-4.7-4.3-1.7-3.7 2.9-3.7-3.7 2.9-3.7-1.7-4.3-4.7-.5v-5.2l4.7-.5 1.7-4.3-2.9-3.7 3.7-3.7 3.7 2.9z';
const bubble = 'M8.5 8h31a3 3 0 013 3v22.5a3 3 0 01-3 3H25l-9.5 6.5v-6.5h-7a3 3 0 01-3-3V11a3 3 0 013-3z';
const pin = 'M24 43.5S39 31 39 19.5a15 15 0 00-30 0C9 31 24 43.5 24 43.5z';
/**
 * The filled eye joins two discs to this shape: the area between the radii 8 and 4.5 is enclosed
 * twice and stays empty, the pupil is enclosed three times and is filled.
 */
const eye = 'M4.5 24S11.5 11 24 11s19.5 13 19.5 13S36.5 37 24 37 4.5 24 4.5 24z';
const camera =
  'M7.5 13.5h7l3-5.5h13l3 5.5h7a2.5 2.5 0 012.5 2.5v21a2.5 2.5 0 01-2.5 2.5h-33A2.5 2.5 0 015 37V16a2.5 2.5 0 012.5-2.5z';
const house = 'M6 22.5L24 7l18 15.5';
/**
 * The left edge at 15.5 meets the cuff of the outlined glyph. In the filled one the stroke reaches
 * 13.75 and the cuff ends at 11.7, which leaves a narrow gap.
 */
const thumb =
  'M15.5 21L23 6c3.3 0 5.5 2 5.5 5.2V18h10a3.5 3.5 0 013.4 4.1l-2.9 16a3.5 3.5 0 01-3.4 2.9H15.5z';
/**
 * The outlined mail, image and credit card share this box, so a change to it affects all three.
 */
const picture = 'M8 8.5h32a3 3 0 013 3v25a3 3 0 01-3 3H8a3 3 0 01-3-3v-25a3 3 0 013-3z';

/** Every glyph by name. Callers use the misspelt names: keep them. */
export const GlyphRegistry = {
  icon_check_outlined: [line('M8 25l11 11 21-23')],
  icon_down_outlined: [line('M10 17l14 14 14-14')],
  icon_check_circle_filled: [fullDisc + tickCut],
  icon_left_outlined: [line('M31 10L17 24l14 14')],
  icon_right_outlined: [line('M17 10l14 14-14 14')],
  icon_up_outlined: [line('M10 31l14-14 14 14')],
  icon_plus_outlined: [line('M24 8v32M8 24h32')],
  icon_plus_circle_outlined: [ring, line(plus)],
  icon_minus_outlined: [line('M8 24h32')],
  icon_minus_circle_outlined: [ring, line(minus)],
  icon_ellipsis_outlined: [disc(10, 24, 3), disc(24, 24, 3), disc(38, 24, 3)],
  icon_search_outlined: [line(disc(21, 21, 14)), line('M31.5 31.5L41 41')],
  icon_down_filled: ['M10 17h28L24 33z'],
  icon_up_filled: ['M10 32h28L24 16z'],
  icon_wrong_outlined: [line('M11 11l26 26M37 11L11 37')],
  icon_right_circle_outlined: [ring, line('M16 24.5l5.8 5.8L32.5 18.5')],
  icon_wrong_circle_outlined: [ring, line(cross)],
  icon_plus_square_outlined: [frame, line(plus)],
  icon_minus_square_outlined: [frame, line(minus)],
  icon_information_outlined: [disc(24, 10, 3), line('M24 20v20')],
  icon_information_circle_outlined: [ring, disc(24, 15.5, 2.4), line('M24 22.5v10.5')],
  icon_time_outlined: [ring, line('M24 13v12l8 4.5')],
  icon_home_outlined: [line(house), line('M11 19v22h26V19'), line('M20 41V29h8v12')],
  icon_mail_outlined: [line(picture), line('M6 13l18 13.5L42 13')],
  icon_calender_outlined: [
    line('M9 9h30a3 3 0 013 3v26a3 3 0 01-3 3H9a3 3 0 01-3-3V12a3 3 0 013-3z'),
    line('M6 20h36M15 5v8M33 5v8'),
  ],
  icon_file_outlined: [line('M28 5.5H12a3 3 0 00-3 3v31a3 3 0 003 3h24a3 3 0 003-3v-23zv11h11')],
  icon_user_outlined: [line(disc(24, 15, 9)), line('M7 42c0-9.4 7.6-14 17-14s17 4.6 17 14')],
  icon_edit_square_outlined: [
    line('M41 26v13a3 3 0 01-3 3H9a3 3 0 01-3-3V10a3 3 0 013-3h14'),
    line('M19 29l1.5-7L37 5.5l5.5 5.5L26 27.5z'),
  ],
  icon_star_outlined: [line(star)],
  icon_delete_outlined: [line('M6.5 12h35M17 12V6h14v6'), line('M11 12l2 30h22l2-30M20 20v14M28 20v14')],
  icon_like_outlined: [line(thumb), line('M15.5 21v20H7V21z')],
  icon_setting_outlined: [line(gear), line(disc(24, 24, 5.5))],
  icon_location_outlined: [line(pin), line(disc(24, 19.5, 5))],
  icon_message_outlined: [line(bubble), disc(16, 22.5, 2.2), disc(24, 22.5, 2.2), disc(32, 22.5, 2.2)],
  icon_eye_outlined: [line(eye), line(disc(24, 24, 5.5))],
  icon_camera_outlined: [line(camera), line(disc(24, 26, 6.5))],
  icon_image_outlined: [line(picture), line(disc(15.5, 18, 2.8)), line('M6 35l11-9.5 8 6.5 7-6.5L42.5 35')],
  icon_creditcard_outlined: [line(picture), line('M5 19h38M31 31h5')],
  icon_plus_circle_filled: [fullDisc + plusCut],
  icon_minus_circle_filled: [fullDisc + minusCut],
  icon_wrong_circle_filled: [fullDisc + crossCut],
  icon_plus_square_filled: [fullSquare + plusCut],
  icon_minus_square_filled: [fullSquare + minusCut],
  icon_information_circle_filled: [`${fullDisc}${disc(24, 15.5, 2.4)}M22.25 21h3.5v13h-3.5z`],
  icon_time_filled: [`${fullDisc}M22.25 12h3.5v12l7.2 4.1-1.8 3-8.9-5.1z`],
  icon_home_filled: ['M24 4.5L3.5 22.5h5.7V43H20V30h8v13h10.8V22.5h5.7z'],
  icon_mail_filled: [
    'M7.5 7h33a4 4 0 013.9 3.3L24 25.3 3.6 10.3A4 4 0 017.5 7z',
    'M3.5 14.5L24 29.5l20.5-15V37a4 4 0 01-4 4h-33a4 4 0 01-4-4z',
  ],
  icon_calendar_filled: [
    'M13.3 3.5h3.5v4h14.4v-4h3.5v4H39a4 4 0 014 4V18H5v-6.5a4 4 0 014-4h4.3z',
    'M5 21.5h38V39a4 4 0 01-4 4H9a4 4 0 01-4-4z',
  ],
  icon_file_filled: [
    'M12 4h14v13a2 2 0 002 2h13v21a4 4 0 01-4 4H12a4 4 0 01-4-4V8a4 4 0 014-4z',
    'M29.5 4L41 15.5H29.5z',
  ],
  icon_user_filled: [
    disc(24, 14.5, 10.5),
    'M5 42.5C5 32.5 13.5 28 24 28s19 4.5 19 14.5a1.5 1.5 0 01-1.5 1.5h-35A1.5 1.5 0 015 42.5z',
  ],
  icon_star_filled: [star, line(star)],
  icon_setting_filled: [gear + disc(24, 24, 6), line(gear)],
  icon_like_filled: [thumb, line(thumb), 'M4.5 19.3h7.2v23.4H4.5z'],
  icon_location_filled: [pin + disc(24, 19.5, 5.5), line(pin)],
  icon_message_filled: [
    bubble + disc(16, 22.5, 2.4) + disc(24, 22.5, 2.4) + disc(32, 22.5, 2.4),
    line(bubble),
  ],
  icon_eye_filled: [eye + disc(24, 24, 8) + disc(24, 24, 4.5), line(eye)],
  icon_camera_filled: [camera + disc(24, 26, 8) + disc(24, 26, 4.5), line(camera)],
  icon_image_filled: [`${picture}${disc(15.5, 18, 3.4)}M9 36l9-9.5 7 6 7-6.5 8 10z`, line(picture)],
  icon_creditcard_filled: [
    'M7.5 7h33a4 4 0 014 4v5h-41v-5a4 4 0 014-4z',
    'M3.5 20h41v17a4 4 0 01-4 4h-33a4 4 0 01-4-4zM30 30v3.5h8V30z',
  ],
  icon_sound_outlined: [
    line('M5 18h8L25 8v32L13 30H5z'),
    line('M32 18.5a8 8 0 010 11M37.5 13a16 16 0 010 22'),
  ],
  icon_interface_loading_outlined: [line('M24 5.75A18.25 18.25 0 1042.25 24')],
} satisfies Record<string, readonly Outline[]>;

/**
 * `satisfies` keeps the literal keys, so this is a union of the existing names. A type annotation
 * on the registry would widen it to any string.
 */
export type GlyphName = keyof typeof GlyphRegistry;
