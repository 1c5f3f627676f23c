import Svg, { Circle, Path, Rect, type SvgProps } from 'react-native-svg';

/** Shown while there is no picture. */
export const Placeholder = () => (
  <Svg width={82} height={82} viewBox="0 0 82 82" fill="none">
    <Rect
      x={1}
      y={1}
      width={80}
      height={80}
      rx={8}
      stroke="#CBD3D8"
      strokeWidth={1.5}
      strokeDasharray="5 4"
    />
    <Path d="M24 33h8l3-5h12l3 5h8v23H24z" stroke="#9AA5AD" strokeWidth={2} strokeLinejoin="round" />
    <Circle cx={41} cy={44} r={7} stroke="#9AA5AD" strokeWidth={2} />
  </Svg>
);

/** Shown on a picture that can be replaced. */
export const ReuploadMark = (props: SvgProps) => (
  <Svg width={40} height={40} viewBox="0 0 40 40" fill="none" {...props}>
    <Circle cx={20} cy={20} r={19} fill="#000000" fillOpacity={0.5} />
    <Path d="M12 16h4l2-3h4l2 3h4v11H12z" stroke="#FFFFFF" strokeWidth={1.6} strokeLinejoin="round" />
    <Circle cx={20} cy={21} r={3.2} stroke="#FFFFFF" strokeWidth={1.6} />
  </Svg>
);
