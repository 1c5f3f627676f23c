/*
 * Draws the four tab icons in a box of 22 by 22 units. `tabIcon` fixes an outline and a detail
 * path and returns a component that picks its colours from `checked`.
 */
import { brandColour } from '@zv/app-theme';
import Svg, { Path } from 'react-native-svg';

const grey = '#A3A5A9';

/** A tab's icon: an outline, filled when the tab is selected. */
const tabIcon = (outline: string, detail: string) =>
  function TabIcon({ checked = false }: { checked?: boolean }) {
    // The detail is drawn second, on top of the outline. It turns white when checked, since it
    // would vanish in the brand colour that then fills the shape.
    return (
      <Svg
        width={22}
        height={22}
        viewBox="0 0 22 22"
        fill="none"
        strokeLinejoin="round"
        strokeLinecap="round"
      >
        <Path
          d={outline}
          stroke={checked ? brandColour : grey}
          fill={checked ? brandColour : 'none'}
          strokeWidth={1.5}
        />
        <Path d={detail} stroke={checked ? '#FFFFFF' : grey} strokeWidth={1.5} />
      </Svg>
    );
  };

export const HomeIcon = tabIcon(
  'M3 9.6L11 3l8 6.6V18a1.2 1.2 0 0 1-1.2 1.2H4.2A1.2 1.2 0 0 1 3 18z',
  'M8.5 14.6h5',
);
/**
 * `h.01` is a line of almost no length, which the round caps turn into a dot.
 */
export const PriceIcon = tabIcon(
  'M11.6 3H18a1 1 0 0 1 1 1v6.4a1 1 0 0 1-.3.7l-7.6 7.6a1 1 0 0 1-1.4 0L3.3 12.3a1 1 0 0 1 0-1.4l7.6-7.6a1 1 0 0 1 .7-.3z',
  'M15.2 6.8h.01M8.6 11.4l2.2 2.2',
);
export const OrderIcon = tabIcon(
  'M5 2.8h12a1.2 1.2 0 0 1 1.2 1.2v14a1.2 1.2 0 0 1-1.2 1.2H5A1.2 1.2 0 0 1 3.8 18V4A1.2 1.2 0 0 1 5 2.8z',
  'M7.5 7.6h7M7.5 11h7M7.5 14.4h4',
);
export const MineIcon = tabIcon(
  'M11 10.4a3.8 3.8 0 1 0 0-7.6 3.8 3.8 0 0 0 0 7.6zM3.8 19.2c0-3.8 3.1-6.2 7.2-6.2s7.2 2.4 7.2 6.2z',
  'M9.3 16.4h3.4',
);
