import Svg, { Path, type SvgProps } from 'react-native-svg';

export type IconSize = number | (string & {});

/** A filled shape, in which inner shapes are cut out, or a line with round ends. */
export type Outline = string | { line: string };

const namedSides: Record<string, number> = { sm: 16, md: 20 };

/** The side of an icon's square box. Unknown names give the largest size. */
export function sideOf(size: IconSize = 16): number {
  return typeof size === 'number' ? size : (namedSides[size] ?? 24);
}

interface DrawingProps extends SvgProps {
  /** Undefined for an unknown icon. Then an empty box of the same size is drawn. */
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
