/*
 * Builds the icons that are more than one glyph as text, once, when the module loads. Small
 * helpers write single shapes, and `draw` or `centred` wraps them in a document whose `viewBox` is
 * 1024 high. `CommonIcon` looks here before it tries the font, so a name in this table hides a
 * glyph of the same name.
 */
import EditOutlined from '@ant-design/icons-svg/es/asn/EditOutlined';
import HeartOutlined from '@ant-design/icons-svg/es/asn/HeartOutlined';
import InfoCircleFilled from '@ant-design/icons-svg/es/asn/InfoCircleFilled';
import PlusCircleFilled from '@ant-design/icons-svg/es/asn/PlusCircleFilled';
import StarOutlined from '@ant-design/icons-svg/es/asn/StarOutlined';
import { outlinesOf } from '@zvrn/sumac/outlinesOf';

// Whole SVG documents, since some icons have parts with a colour of their own. Other parts take the icon's
// colour.

const draw = (shapes: string, width = 1024) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="16" height="16" viewBox="0 0 ${width} 1024">${shapes}</svg>`;
/**
 * With `evenodd`, an outline inside another cuts a hole whatever its direction. The eye's ring and
 * pupil rely on that.
 */
const path = (d: string, more = '') => `<path fill-rule="evenodd" d="${d}" ${more}/>`;
const disc = (radius: number, more = '') => `<circle cx="512" cy="512" r="${radius}" ${more}/>`;
/** Upright, with round ends. */
const bar = (x: number, y: number, width: number, height: number, more = '') =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${width / 2}" ${more}/>`;
/**
 * Turns around 512 512, the middle of a document that is 1024 wide.
 */
const turned = (degrees: number) => `transform="rotate(${degrees} 512 512)"`;

/** An icon of the package in the middle of a wider box. */
const centred = (icon: Parameters<typeof outlinesOf>[0], width: number) =>
  draw(
    outlinesOf(icon)
      .map(d => path(d, `transform="translate(${(width - 1024) / 2} 0)"`))
      .join(''),
    width,
  );

/**
 * Its round part has its centre at 512 640, where `ic_drag_fuse` puts the white circle.
 */
const drop = path('M512 48C512 48 176 384 176 640a336 336 0 00672 0C848 384 512 48 512 48z');
/**
 * Each bar is centred on x = 482 + 60 / 2 = 512, so the five fan out evenly. A `y` of 150 puts
 * them above the eye, and 700 below it.
 */
const lashes = (y: number) =>
  [-50, -25, 0, 25, 50].map(degrees => bar(482, y, 60, 130, turned(degrees))).join('');

/**
 * Later shapes cover earlier ones, so white parts must come last. `ic_follow` is 1228 wide, which
 * moves its heart right by (1228 − 1024) / 2 = 102.
 */
export const xmlIcons = {
  ic_drag: draw(drop),
  ic_drag_fuse: draw(
    `${drop}<circle cx="512" cy="640" r="230" fill="#FFFFFF"/>${bar(430, 540, 50, 200, 'fill="#F5F5F5"')}${bar(544, 540, 50, 200, 'fill="#F5F5F5"')}`,
  ),
  ic_add_fill: centred(PlusCircleFilled, 1025),
  ic_pause: draw(bar(272, 160, 144, 704) + bar(608, 160, 144, 704)),
  ic_play: draw(path('M272 190v644c0 46 50 75 90 51l530-322c38-23 38-79 0-102L362 139c-40-24-90 5-90 51z')),
  ic_zelvo_logo: draw(path('M160 144h704v150L446 724h418v156H160V730l418-430H160z')),
  ic_info_fill: draw(
    outlinesOf(InfoCircleFilled)
      .map(d => path(d))
      .join(''),
  ),
  ic_unselected: draw(disc(448) + disc(384, 'fill="#FFFFFF"')),
  // The names of the two eyes are swapped, and callers rely on that.
  ic_eye_close: draw(
    path(
      'M512 352C300 352 150 500 96 640c54 140 204 256 416 256s362-116 416-256C874 500 724 352 512 352zm0 72c170 0 288 106 338 216-50 108-168 184-338 184S224 748 174 640c50-110 168-216 338-216zm0 76a136 136 0 100 272 136 136 0 000-272z',
    ) + lashes(150),
  ),
  ic_eye_open: draw(
    path('M96 400c70 170 220 284 416 284s346-114 416-284h-84c-66 128-180 208-332 208S246 528 180 400z') +
      lashes(700),
  ),
  ic_follow: centred(HeartOutlined, 1228),
  ic_recommend: centred(StarOutlined, 1117),
  ic_edit_second: centred(EditOutlined, 1102),
  ic_notice: draw([0, 60, 120].map(degrees => bar(452, 96, 120, 832, turned(degrees))).join('')),
};

export type XmlIconName = keyof typeof xmlIcons;
