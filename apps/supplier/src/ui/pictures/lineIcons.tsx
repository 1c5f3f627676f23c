/*
 * Small line drawings for headers and lists, as SVG components. Most go through `Drawn`, which
 * lays one path and an optional circle into a square 22 units wide and gives both the strokes of
 * `line`. The pin builds its own `Svg`, since its caller can choose the colour, and the label has
 * filled shapes in a 16 unit square.
 */
import Svg, { Circle, Path } from 'react-native-svg';
import { color } from '../theme/color';

/**
 * `as const` keeps 'round' a literal type; widened to `string` it wouldn't fit the props of the
 * SVG elements.
 */
const line = {
  stroke: '#333333',
  strokeWidth: 1.6,
  strokeLinecap: 'round',
  strokeLinejoin: 'round',
  fill: 'none',
} as const;

interface DrawnProps {
  path: string;
  /**
   * Measured in the units of the 22 by 22 view box, so the circle grows with `size` as the path
   * does.
   */
  circle?: [x: number, y: number, radius: number];
  size?: number;
}

const Drawn = ({ path, circle, size = 22 }: DrawnProps) => (
  <Svg width={size} height={size} viewBox="0 0 22 22">
    {circle ? <Circle cx={circle[0]} cy={circle[1]} r={circle[2]} {...line} /> : null}
    <Path d={path} {...line} />
  </Svg>
);

// Icons for the right side of a header.
export const ExplanationIcon = ({ size }: { size?: number }) => (
  <Drawn
    size={size}
    circle={[11, 11, 8]}
    path="M8.8 8.6a2.3 2.3 0 1 1 3.4 2c-.8.5-1.2 1-1.2 1.9M11 15.2v.1"
  />
);
/**
 * The handle starts just outside the circle: 14.6 lies about 6.5 from the centre on the diagonal,
 * the radius is 6.2, and the round end of the stroke closes the gap.
 */
export const SearchIcon = () => <Drawn circle={[10, 10, 6.2]} path="M14.6 14.6L19 19" />;
export const ExportIcon = () => (
  <Drawn path="M11 13.5V3.5M7.5 6.8L11 3.3l3.5 3.5M5 10.5H3.8V18.5h14.4v-8H17" />
);
export const CalendarIcon = () => (
  <Drawn path="M3.8 5.2h14.4v13H3.8zM3.8 9.2h14.4M7.5 3.3v3.2M14.5 3.3v3.2" />
);
/** A place on the map. */
export const PinIcon = ({ size = 16, color = '#333333' }) => (
  <Svg width={size} height={size} viewBox="0 0 22 22" style={{ flexShrink: 0 }}>
    <Path
      d="M11 20c-4-4.6-6.5-7.9-6.5-11a6.5 6.5 0 0 1 13 0c0 3.1-2.5 6.4-6.5 11z"
      {...line}
      stroke={color}
    />
    <Circle cx={11} cy={9} r={2.2} {...line} stroke={color} />
  </Svg>
);

/** Shown beside the total of a list of receipts. */
export const LabelIcon = () => (
  <Svg width={16} height={16} viewBox="0 0 16 16">
    <Path d="M3 1.5h10v13H3z" fill={color.theme} />
    <Path d="M5.5 5h5M5.5 8h5M5.5 11h3" stroke="#FFFFFF" strokeWidth={1.2} strokeLinecap="round" />
  </Svg>
);
