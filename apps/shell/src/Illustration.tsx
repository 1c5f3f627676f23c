import { useId } from 'react';
import Svg, { Circle, Defs, Ellipse, G, LinearGradient, Path, Rect, Stop } from 'react-native-svg';

/** A van on its morning round, loaded with crates of greens and fruit. */
export function Illustration({ width, height }: { width: number; height: number }) {
  const sky = useId();
  return (
    <Svg width={width} height={height} viewBox="0 0 280 220">
      <Defs>
        <LinearGradient id={sky} x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor="#DDF5E7" />
          <Stop offset="1" stopColor="#FFFFFF" />
        </LinearGradient>
      </Defs>
      <Circle cx={140} cy={104} r={100} fill={`url(#${sky})`} />
      <Circle cx={204} cy={48} r={17} fill="#FFC658" />
      <Path d="M28 178c24-42 58-42 82-14 18-34 70-44 98-8 16-12 34-6 46 22z" fill="#BFE8CF" />
      <Ellipse cx={140} cy={184} rx={126} ry={9} fill="#CDEBD8" />
      <G>
        <Rect x={50} y={84} width={116} height={82} rx={8} fill="#0DAF52" />
        <Path d="M166 104h34c5 0 9 2 12 6l18 26c2 3 3 6 3 9v21h-67z" fill="#0A9445" />
        <Path d="M176 114h22c3 0 5 1 7 4l13 18h-42z" fill="#E6F7FF" />
        <Rect x={62} y={98} width={92} height={46} rx={5} fill="#FFFFFF" />
        <Path d="M108 138c-22-2-28-18-24-32 15 0 26 10 24 32z" fill="#5CC98A" />
        <Path d="M108 138c-2-20 8-32 26-34 4 17-5 32-26 34z" fill="#2FAE68" />
        <Rect x={46} y={160} width={188} height={9} rx={4} fill="#087A38" />
        <Rect x={224} y={146} width={9} height={9} rx={3} fill="#FFC658" />
        {[88, 198].map(x => (
          <G key={x}>
            <Circle cx={x} cy={170} r={17} fill="#2B3A42" />
            <Circle cx={x} cy={170} r={7} fill="#DDE5E8" />
          </G>
        ))}
      </G>
    </Svg>
  );
}
