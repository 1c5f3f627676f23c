/*
 * Draws the pictures of the marketing screens as vector graphics. The gift and the coupon are
 * small, fixed in size and grey unless active; the three wide pictures take their width and height
 * from the caller. Shapes are placed in the units of each `viewBox`, whatever the size on the
 * screen, and later shapes cover earlier ones. Repeated parts come from lists, with the position
 * in the list setting the offset.
 */
import Svg, { Circle, G, Path, Rect, Text as SvgText } from 'react-native-svg';
import { color } from '../../ui/theme/color';

export interface PictureProps {
  /** In colour; grey otherwise. */
  isActive: boolean;
}

/**
 * Both small pictures unpack their shades by position: the main area, the lighter part, then the
 * dark lines. The coloured sets must keep the same order.
 */
const grey = ['#D5D8DB', '#E9EBED', '#BFC3C7'] as const;

export function GiftPicture({ isActive }: PictureProps) {
  const [box, lid, ribbon] = isActive ? (['#FF8A5B', '#FFB08C', '#E8512A'] as const) : grey;
  return (
    <Svg width={62} height={62} viewBox="0 0 62 62">
      <Rect x={12} y={28} width={38} height={24} rx={3} fill={box} />
      <Rect x={9} y={20} width={44} height={10} rx={3} fill={lid} />
      <Path d="M28 20h6v32h-6z" fill={ribbon} />
      <Path
        d="M31 20c-4-10-15-9-13-3 1 3 7 3 13 3zm0 0c4-10 15-9 13-3-1 3-7 3-13 3z"
        stroke={ribbon}
        strokeWidth={3}
        fill="none"
      />
    </Svg>
  );
}

/**
 * The ticket is tilted 10 degrees counterclockwise around the centre, (31, 31). The arcs cut a
 * round notch into each short side. The stub repeats the right-hand outline from x = 40, so a
 * change to one path needs the same change in the other.
 */
export function CouponPicture({ isActive }: PictureProps) {
  const [paper, stub, sign] = isActive ? (['#FFC24B', '#FFDD94', '#E0851A'] as const) : grey;
  return (
    <Svg width={62} height={62} viewBox="0 0 62 62">
      <G transform="rotate(-10 31 31)">
        <Path d="M8 18h46v8a5 5 0 0 0 0 10v8H8v-8a5 5 0 0 0 0-10z" fill={paper} />
        <Path d="M40 18h14v8a5 5 0 0 0 0 10v8H40z" fill={stub} />
        <Path d="M40 21v20" stroke={sign} strokeWidth={1.5} strokeDasharray="3 3" />
        <SvgText x={25} y={37} fontSize={18} fontWeight="bold" textAnchor="middle" fill={sign}>
          ¥
        </SvgText>
      </G>
    </Svg>
  );
}

/**
 * If the size has other proportions than the `viewBox`, the head picture fills it and loses its
 * edges, because of `slice`. The other two keep the default, which shows them whole with space
 * left over.
 */
interface LandingProps {
  width: number;
  height: number;
}

/** What the platform's promotions are for. */
export const HeadPicture = (size: LandingProps) => (
  <Svg {...size} viewBox="0 0 375 191" preserveAspectRatio="xMidYMid slice">
    <Rect width={375} height={191} fill="#D9F5E4" />
    <Circle cx={330} cy={40} r={90} fill="#BDECCF" />
    <Circle cx={40} cy={190} r={60} fill="#C9F0D8" />
    <SvgText x={28} y={112} fontSize={28} fontWeight="bold" fill="#0B7A3B">
      一起做活动
    </SvgText>
    <SvgText x={28} y={142} fontSize={15} fill="#2F6B48">
      平台流量扶持，让好货卖得更多
    </SvgText>
    <G transform="translate(270 76) scale(1.2)">
      <Rect x={4} y={24} width={52} height={34} rx={4} fill="#FF8A5B" />
      <Rect y={14} width={60} height={13} rx={4} fill="#FFB08C" />
      <Path d="M26 14h8v44h-8z" fill="#E8512A" />
    </G>
  </Svg>
);

const ways = [
  ['赠品', '买即赠，降低首次购买门槛'],
  ['优惠券', '满减券，带来多次消费'],
  ['活动效果', '活动前后数据一目了然'],
] as const;

/**
 * Rows are 62 high and start 73 apart, at 62, 135 and 208. The last one ends at 270 of 290, so a
 * fourth would need a taller `viewBox`.
 */
export const WaysPicture = (size: LandingProps) => (
  <Svg {...size} viewBox="0 0 375 290">
    <Rect width={375} height={290} fill="#FFFFFF" />
    <SvgText x={187} y={42} fontSize={18} fontWeight="bold" textAnchor="middle" fill="#262626">
      活动形式
    </SvgText>
    {ways.map(([title, text], at) => (
      <G key={title} transform={`translate(20 ${62 + at * 73})`}>
        <Rect width={335} height={62} rx={8} fill="#F3FAF6" />
        <Circle cx={34} cy={31} r={16} fill={color.theme} />
        <SvgText x={34} y={37} fontSize={16} fontWeight="bold" textAnchor="middle" fill="#FFFFFF">
          {at + 1}
        </SvgText>
        <SvgText x={66} y={27} fontSize={15} fontWeight="bold" fill="#262626">
          {title}
        </SvgText>
        <SvgText x={66} y={47} fontSize={13} fill="#666666">
          {text}
        </SvgText>
      </G>
    ))}
  </Svg>
);

const steps = ['提交申请', '平台审核', '活动上线'];

/**
 * The circles stand at 70, 187.5 and 305, which are the start, middle and end of the line, as 70 +
 * 235 = 305. The line is drawn first so that they cover it. Another number of steps needs another
 * distance than 117.5: for four it would be 235 / 3.
 */
export const StepsPicture = (size: LandingProps) => (
  <Svg {...size} viewBox="0 0 375 115">
    <Rect width={375} height={115} fill="#FFFFFF" />
    <Path d="M70 46h235" stroke="#BDECCF" strokeWidth={2} />
    {steps.map((step, at) => (
      <G key={step} transform={`translate(${70 + at * 117.5} 46)`}>
        <Circle r={12} fill={color.theme} />
        <SvgText y={5} fontSize={14} fontWeight="bold" textAnchor="middle" fill="#FFFFFF">
          {at + 1}
        </SvgText>
        <SvgText y={36} fontSize={13} textAnchor="middle" fill="#383838">
          {step}
        </SvgText>
      </G>
    ))}
  </Svg>
);
