import qrcode from 'qrcode-generator';
import { useMemo } from 'react';
import Svg, { Path } from 'react-native-svg';
import { code128 } from './code128';

interface BarcodeProps {
  value: string;
  /** The width of the thinnest bar. */
  barWidth: number;
  height: number;
}

/** A CODE128 barcode. Scanners need a white margin of ten bar widths at each side. */
export function Barcode({ value, barWidth, height }: BarcodeProps) {
  const { path, length } = useMemo(() => drawBars(code128(value)), [value]);
  return (
    <Svg
      testID="barcode"
      width={length * barWidth}
      height={height}
      viewBox={`0 0 ${length} 1`}
      preserveAspectRatio="none"
    >
      <Path d={path} fill="#000000" />
    </Svg>
  );
}

function drawBars(widths: number[]) {
  let length = 0;
  let path = '';
  widths.forEach((width, at) => {
    if (at % 2 === 0) path += `M${length} 0h${width}v1h-${width}z`;
    length += width;
  });
  return { path, length };
}

/** A QR code. Scanners need a white margin of four squares at each side. */
export function QrCode({ value, size }: { value: string; size: number }) {
  const { path, count } = useMemo(() => drawSquares(value), [value]);
  return (
    <Svg testID="qrcode" width={size} height={size} viewBox={`0 0 ${count} ${count}`}>
      <Path d={path} fill="#000000" />
    </Svg>
  );
}

function drawSquares(value: string) {
  const code = qrcode(0, 'M');
  code.addData(value);
  code.make();
  const count = code.getModuleCount();
  let path = '';
  for (let row = 0; row < count; row += 1) {
    for (let column = 0; column < count; column += 1) {
      if (code.isDark(row, column)) path += `M${column} ${row}h1v1h-1z`;
    }
  }
  return { path, count };
}
