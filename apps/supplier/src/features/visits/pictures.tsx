/*
 * Draws two small icons of fixed size and a placeholder that scales with its `width`, all from SVG
 * shapes. They hold no state and handle no touches, so a parent must react to a tap. The
 * placeholder's height follows from its 345 to 160 view box: a width of 690 gives a height of 320.
 */
import Svg, { Circle, Path, Rect } from 'react-native-svg';

/**
 * The path is the hook of a question mark, and the small filled circle is its dot.
 */
export const HelpIcon = () => (
  <Svg width={16} height={16} viewBox="0 0 16 16">
    <Circle cx={8} cy={8} r={7.2} stroke="#FFFFFF" strokeWidth={1.4} fill="none" />
    <Path
      d="M5.9 6.2A2.1 2.1 0 1 1 8.6 8.2c-.4.2-.6.5-.6 1"
      stroke="#FFFFFF"
      strokeWidth={1.4}
      strokeLinecap="round"
      fill="none"
    />
    <Circle cx={8} cy={11.6} r={0.9} fill="#FFFFFF" />
  </Svg>
);

export const WarningIcon = () => (
  <Svg width={14} height={14} viewBox="0 0 14 14">
    <Circle cx={7} cy={7} r={7} fill="#FF8C40" />
    <Path d="M7 3.4v4.4" stroke="#FFFFFF" strokeWidth={1.5} strokeLinecap="round" />
    <Circle cx={7} cy={10.3} r={0.9} fill="#FFFFFF" />
  </Svg>
);

/** The empty place for the picture of a merchant's order. A tap adds one. */
export const AddOrderPicture = ({ width }: { width: number }) => (
  <Svg width={width} height={(width * 160) / 345} viewBox="0 0 345 160">
    <Rect
      x={1}
      y={1}
      width={343}
      height={158}
      rx={8}
      fill="#F8F9FA"
      stroke="#D7D8D9"
      strokeWidth={1}
      strokeDasharray="5 4"
    />
    <Circle cx={172.5} cy={80} r={24} fill="#E3F2FF" />
    <Path d="M172.5 69v22M161.5 80h22" stroke="#0091FF" strokeWidth={2.5} strokeLinecap="round" />
  </Svg>
);
