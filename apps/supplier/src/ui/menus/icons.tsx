/*
 * Builds the menu icons as SVG components. `tile` takes a background colour and a white sign and
 * returns a component that draws the sign over a rounded square, while `line` holds the stroke
 * that the signs share. Each icon calls `tile` once, when the module loads, so its component stays
 * the same between renders.
 */
import type { ReactNode } from 'react';
import Svg, { Circle, Path, Rect } from 'react-native-svg';

/** A white icon on a coloured tile of 24 by 24 points. */
const tile = (colour: string, sign: ReactNode) =>
  function MenuIcon({ size = 24 }: { size?: number }) {
    // Signs are drawn in the 24 by 24 view box and scaled as a whole: at `size` 48 a stroke of 1.6
    // comes out 3.2 wide. `fill="none"` is inherited by the paths, which would otherwise be filled
    // with black.
    return (
      <Svg width={size} height={size} viewBox="0 0 24 24" fill="none">
        <Rect width={24} height={24} rx={7} fill={colour} />
        {sign}
      </Svg>
    );
  };

/**
 * `as const` keeps 'round' a literal type, which the cap and join props require. There is no
 * `fill` here, so spreading it last leaves a shape's own fill alone.
 */
const line = {
  stroke: '#FFFFFF',
  strokeWidth: 1.6,
  strokeLinecap: 'round',
  strokeLinejoin: 'round',
} as const;

/**
 * The wheels come after the body and are filled with the tile's colour, so they hide the body's
 * lower edge at y 15 where they cross it. Change both colours together.
 */
export const VanIcon = tile(
  '#22B573',
  <>
    <Path d="M4.5 8h8.5v7H4.5zM13 10.5h3.2l3 2.5v2H13z" {...line} />
    <Circle cx={8} cy={16} r={1.6} fill="#22B573" {...line} />
    <Circle cx={15.8} cy={16} r={1.6} fill="#22B573" {...line} />
  </>,
);
export const BookingIcon = tile(
  '#3D8BFF',
  <Path d="M5.5 7.5h13v11h-13zM5.5 10.8h13M9 5.5v3M15 5.5v3M9.5 14.6l1.8 1.7 3.2-3.2" {...line} />,
);
export const QualityIcon = tile(
  '#FF7A45',
  <Path d="M12 5l6 2.2v4.6c0 3.6-2.5 6-6 7.2-3.5-1.2-6-3.6-6-7.2V7.2zM9.5 12l1.9 1.8 3.3-3.4" {...line} />,
);
export const StockIcon = tile(
  '#9A6BFF',
  <Path d="M6 12.5h5.5V18H6zM12.5 12.5H18V18h-5.5zM9.25 6h5.5v5.5h-5.5z" {...line} />,
);
export const BillIcon = tile(
  '#FFA81F',
  <Path
    d="M7 5.5h10v13l-2-1.3-1.5 1.3L12 17.2l-1.5 1.3L9 17.2l-2 1.3zM9.5 9l2.5 2.7L14.5 9M12 11.7v3M10 12.8h4"
    {...line}
  />,
);
export const ReceiptIcon = tile(
  '#2FB8C6',
  <Path d="M7 5.5h7.5L17 8v10.5H7zM9.5 10.5h5M9.5 13h5M9.5 15.5h3" {...line} />,
);
export const InvoiceIcon = tile(
  '#F2637B',
  <Path d="M5.5 7.5h13v9h-13zM8 10.5h4M8 13.5h3M15 10v4M13.5 12.8l1.5 1.4 1.5-1.4" {...line} />,
);
/**
 * The last stroke is only 0.1 long; its round caps make it the dot of the exclamation mark.
 */
export const FineIcon = tile('#F25555', <Path d="M12 5.5l7 12.5H5zM12 10v3.8M12 15.9v.1" {...line} />);
export const LensIcon = tile(
  '#2F6BFF',
  <>
    <Circle cx={11} cy={11} r={4.8} {...line} />
    <Path d="M14.6 14.6L18.5 18.5M9 11.8l1.5-1.6 1.2 1 1.5-1.8" {...line} />
  </>,
);
/**
 * Four squares centred on 9 and 15: each begins 2.2 before its centre, so they span 6.8 to 11.2
 * and 12.8 to 17.2, with equal margins.
 */
export const MoreIcon = tile(
  '#8A97A8',
  [9, 15].flatMap(x =>
    [9, 15].map(y => (
      <Rect key={`${x} ${y}`} x={x - 2.2} y={y - 2.2} width={4.4} height={4.4} rx={1.2} fill="#FFFFFF" />
    )),
  ),
);
export const MinimumIcon = tile(
  '#14A38B',
  <Path d="M5.5 9.5h13l-1.5 8.5H7zM8.5 9.5l2-4M15.5 9.5l-2-4M12 12.5v2.5" {...line} />,
);
export const StatementIcon = tile(
  '#5B7CFF',
  <Path d="M6.5 5.5h11v13h-11zM9 9h6M9 12h6M9 15.2l1.5 1.3 2.5-2.6" {...line} />,
);
export const LoanIcon = tile(
  '#E8963A',
  <>
    <Circle cx={12} cy={12} r={6.5} {...line} />
    <Path d="M9.8 8.8l2.2 2.7 2.2-2.7M12 11.5V16M9.8 12.6h4.4" {...line} />
  </>,
);
