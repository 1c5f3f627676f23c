import Svg, { Path, type SvgProps } from 'react-native-svg';

export type IconSize = number | (string & {});

/** A filled outline, what lies inside another part of it being cut out; or a line drawn with a round pen. */
export type Outline = string | { line: string };

const namedSides: Record<string, number> = { sm: 16, md: 20 };

/** The side of an icon's square box: a number is taken as it is, unknown words give the largest. */
export function sideOf(size: IconSize = 16): number {
  return typeof size === 'number' ? size : (namedSides[size] ?? 24);
}

interface DrawingProps extends SvgProps {
  /** Nothing, for a name that is not in the table: an empty box of the same size. */
  outlines?: readonly Outline[];
  side: number;
  lineWidth?: number;
}

/** Draws outlines in one colour, the `fill`, scaled to a square box. */
export function Drawing({ outlines = [], side, lineWidth, ...props }: DrawingProps) {
  return (
    <Svg width={side} height={side} {...props}>
      {outlines.map((outline, at) =>
        typeof outline === 'string' ? (
          <Path key={at} d={outline} fillRule="evenodd" />
        ) : (
          <Path
            key={at}
            d={outline.line}
            fill="none"
            stroke={props.fill}
            strokeWidth={lineWidth}
            strokeLinecap="round"
            strokeLinejoin="round"
          />
        ),
      )}
    </Svg>
  );
}
