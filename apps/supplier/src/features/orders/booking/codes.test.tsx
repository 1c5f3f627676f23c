/*
 * Draws the QR code and the barcode, turns the SVG path into a picture of grey values and has an
 * independent library decode it. A change in how the codes are drawn thus passes as long as
 * scanners still read the same text.
 */
import { render, screen } from '@testing-library/react-native';
import {
  BinaryBitmap,
  Code128Reader,
  HybridBinarizer,
  QRCodeReader,
  type Reader,
  RGBLuminanceSource,
} from '@zxing/library';
import { Path } from 'react-native-svg';
import { Barcode, QrCode } from './Codes';

/** Paints the rectangles of the drawn path on a white picture and reads it with a scanner. */
function scan(reader: Reader, scale: number, height?: number): string {
  // Reads rectangles one unit high: `M3 2h4v1h-4z` gives x 3, y 2, width 4.
  const rectangles = [...screen.UNSAFE_getByType(Path).props.d.matchAll(/M(\d+) (\d+)h(\d+)v1h-(\d+)z/g)].map(
    match => match.slice(1, 4).map(Number) as [x: number, y: number, width: number],
  );
  const margin = 10;
  const columns = Math.max(...rectangles.map(([x, , width]) => x + width)) + 2 * margin;
  const rows = height ?? columns;
  const paper = new Uint8ClampedArray(columns * scale * rows * scale).fill(255);
  for (const [x, y, width] of rectangles) {
    // A barcode's bars fill the whole height; a QR row moves down by the white margin, so y 2
    // covers row 12.
    const [top, bottom] = height ? [0, rows] : [y + margin, y + margin + 1];
    for (let line = top * scale; line < bottom * scale; line += 1) {
      const start = line * columns * scale + (x + margin) * scale;
      paper.fill(0, start, start + width * scale);
    }
  }
  const picture = new RGBLuminanceSource(paper, columns * scale, rows * scale);
  return reader.decode(new BinaryBitmap(new HybridBinarizer(picture))).getText();
}

test.each(['7', '71010003', '710100031', '9081726354453627180', 'YY-88013/b'])(
  'a scanner reads %s in both codes',
  value => {
    render(<QrCode value={value} size={100} />);
    expect(scan(new QRCodeReader(), 4)).toBe(value);
    render(<Barcode value={value} barWidth={2} height={40} />);
    expect(scan(new Code128Reader(), 2, 40)).toBe(value);
  },
);
