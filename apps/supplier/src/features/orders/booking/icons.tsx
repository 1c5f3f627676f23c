/*
 * Draws the small line icons of the booking screens in the theme colour. Each icon hands its path,
 * on a grid of 20 by 20, to `Drawn`, which adds the stroke and the size.
 */
import Svg, { Circle, Path } from 'react-native-svg';
import { color } from '../../../ui/theme/color';

/**
 * `wheels` holds the x of each centre; their white fill covers the path beneath.
 */
const Drawn = ({ path, wheels = [] }: { path: string; wheels?: number[] }) => (
  <Svg width={20} height={20} viewBox="0 0 20 20" style={{ marginRight: 8 }}>
    <Path
      d={path}
      stroke={color.theme}
      strokeWidth={1.5}
      strokeLinecap="round"
      strokeLinejoin="round"
      fill="none"
    />
    {wheels.map(x => (
      <Circle key={x} cx={x} cy={14.5} r={1.8} stroke={color.theme} strokeWidth={1.5} fill="#FFFFFF" />
    ))}
  </Svg>
);

export const DayIcon = () => <Drawn path="M3 4.5h14v12H3zM3 8.5h14M6.5 2.8v3.4M13.5 2.8v3.4" />;
/** A box on its way down. */
export const UnloadIcon = () => <Drawn path="M10 2.5v7M7 7l3 3 3-3M3.5 9.5v7h13v-7M3.5 13.2h4M12.5 13.2h4" />;
export const DepartureIcon = () => (
  <Drawn path="M2 4.5h9.5v10H2zM11.5 8h3.8l2.7 3.2v3.3h-6.5" wheels={[6, 14.2]} />
);
