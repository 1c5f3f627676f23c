import { Image, type ImageSourcePropType, type View } from 'react-native';

export interface WindowRect {
  x: number;
  y: number;
  w: number;
  h: number;
}

/** The place of a view in the window. Rejects when the view is not mounted. */
export function measureInWindow(view: Pick<View, 'measureInWindow'> | null | undefined): Promise<WindowRect> {
  return new Promise((resolve, reject) => {
    if (!view) return reject(new Error('The view is not mounted'));
    view.measureInWindow((x, y, w, h) => resolve({ x, y, w, h }));
  });
}

/** The number of days in a month. January is 1. */
export const getDays = (year: number, month: number): number => new Date(year, month, 0).getDate();

export const padZero = (value: number): string => String(value).padStart(2, '0');

/**
 * Keeps the part of a typed text that reads as a number. A sign or a point alone is dropped until a digit
 * follows.
 */
export function checkValidNum(text: string): string {
  const match = /^-?(?:\d+\.?\d*|\.\d+)/.exec(text.replace(/[^\d.-]/g, ''));
  return match ? match[0] : '';
}

/** The number with exactly `decimals` places, without rounding errors. 0 when there is no number. */
export function numFormat(value: number | undefined | null, decimals: number): string {
  const number = Number.isFinite(value) ? Number(value) : 0;
  const shift =
    Math.abs(number) < 1e15 ? Number(`${Math.round(Number(`${number}e${decimals}`))}e-${decimals}`) : number;
  return (Number.isNaN(shift) ? number : shift).toFixed(decimals);
}

export interface Size {
  width: number;
  height: number;
}

/** The natural size of a picture. It is known for bundled pictures and requested for others. */
export function getImageSize(source: ImageSourcePropType): Promise<Size> {
  const asset = typeof source === 'number' ? Image.resolveAssetSource(source) : undefined;
  if (asset) return Promise.resolve({ width: asset.width, height: asset.height });
  const uri = typeof source === 'string' ? source : (source as { uri?: string } | undefined)?.uri;
  if (!uri) return Promise.reject(new Error('The picture has no address'));
  return new Promise((resolve, reject) => {
    Image.getSize(uri, (width, height) => resolve({ width, height }), reject);
  });
}
