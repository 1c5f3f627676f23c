import { appTheme } from '@zv/app-theme';
import Svg, { Circle, Path } from 'react-native-svg';

/** The round tick of the application's choices. */
export const TickMark = ({ isTicked, size = 20 }: { isTicked: boolean; size?: number }) => (
  <Svg width={size} height={size} viewBox="0 0 20 20">
    {isTicked ? (
      <>
        <Circle cx={10} cy={10} r={9.5} fill={appTheme.$global_base} />
        <Path
          d="m5.500 10.400 3.100 3.100 6-6.400"
          fill="none"
          stroke="#FFFFFF"
          strokeWidth={1.8}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </>
    ) : (
      <Circle cx={10} cy={10} r={9} fill="#FFFFFF" stroke="#B5BABF" strokeWidth={1.2} />
    )}
  </Svg>
);
