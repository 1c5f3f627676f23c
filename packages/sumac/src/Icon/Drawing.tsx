import Svg, { Path, type SvgProps } from 'react-native-svg';
import type { Outlines } from './registry';

export type IconSize = number | (string & {});

const namedSides: Record<string, number> = { sm: 16, md: 20 };

/** The side of an icon's square box: a number is taken as it is, unknown words give the largest. */
export function sideOf(size: IconSize = 16): number {
  return typeof size === 'number' ? size : (namedSides[size] ?? 24);
}

interface DrawingProps extends SvgProps {
  /** Nothing, for a name that is not in the table: an empty box of the same size. */
  outlines?: Outlines;
  side: number;
}

/** Draws outlines in one colour, scaled to a square box. */
export function Drawing({ outlines = [], side, ...props }: DrawingProps) {
  return (
    <Svg width={side} height={side} {...props}>
      {outlines.map(outline => (
        <Path key={outline} d={outline} fillRule="evenodd" />
      ))}
    </Svg>
  );
}
