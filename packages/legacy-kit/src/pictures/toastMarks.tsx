/*
 * Builds round toast marks that share one ring and differ only in the path inside it.
 */
import Svg, { Circle, Path } from 'react-native-svg';

const mark = (path: string) => () => (
  <Svg width={36} height={36} viewBox="0 0 36 36">
    <Circle cx={18} cy={18} r={16.5} stroke="#FFFFFF" strokeWidth={2} fill="none" />
    <Path
      d={path}
      stroke="#FFFFFF"
      strokeWidth={2.4}
      strokeLinecap="round"
      strokeLinejoin="round"
      fill="none"
    />
  </Svg>
);

export const SuccessMark = mark('m10.5 18.5 5.2 5.2 10-11');
export const FailMark = mark('m12.5 12.5 11 11m0-11-11 11');
/**
 * The last stroke is only 0.1 long; its round caps turn it into the dot.
 */
export const WarningMark = mark('M18 9.5v11m0 5.4v.1');
