/*
 * Draws the artwork of the landing page as vectors in code, so it needs no image files. The banner
 * is one fixed drawing that fills its parent and is cropped, not squeezed, when the proportions
 * differ. The stages and the companies are built from tables keyed by the shown label, which also
 * serves as the React key. Those two return bare arrays without a container, so the parent has to
 * supply the row, the wrapping and the gaps.
 */
import { appTheme } from '@zv/app-theme';
import { Text, View } from 'react-native';
import Svg, { Circle, Defs, Ellipse, G, LinearGradient, Path, Rect, Stop } from 'react-native-svg';

/** Crates on their way from the market to the kitchens. */
export const Banner = () => (
  <Svg width="100%" height="100%" viewBox="0 0 375 150" preserveAspectRatio="xMidYMid slice">
    <Defs>
      <LinearGradient id="onboarding-sky" x1="0" y1="0" x2="1" y2="1">
        <Stop offset="0" stopColor="#0A84E8" />
        <Stop offset="1" stopColor="#35B6F2" />
      </LinearGradient>
    </Defs>
    <Rect width={375} height={150} fill="url(#onboarding-sky)" />
    <Circle cx={330} cy={20} r={70} fill="#FFFFFF" opacity={0.1} />
    <Circle cx={250} cy={140} r={50} fill="#FFFFFF" opacity={0.1} />
    <Ellipse cx={290} cy={128} rx={70} ry={7} fill="#0A6FC4" opacity={0.5} />
    <Circle cx={262} cy={70} r={13} fill="#F4574B" />
    <Circle cx={286} cy={66} r={14} fill="#FFB73B" />
    <Path d="M300 76c-2-20 6-34 24-38 6 18-4 34-24 38z" fill="#2FAE68" />
    <Path d="M322 78c-8-14-4-26 8-34 9 12 6 26-8 34z" fill="#5CC98A" />
    <Path d="M236 74h108l-8 52h-92z" fill="#E9A55B" />
    <Path d="M238 88h104M241 104h98" stroke="#C98238" strokeWidth={3} />
  </Svg>
);

/** The stages of an application; each is drawn on a 24 by 24 ground. */
const stages = {
  报名入驻: 'M5 19c0-4 3-6.500 7-6.500s7 2.500 7 6.500M12 9.500a3 3 0 1 0 0-6 3 3 0 0 0 0 6z',
  资质提报: 'M6 3.500h8l4 4v13H6zM14 3.500v4h4M12 17v-6M9.500 13.500 12 11l2.500 2.500',
  资质审核:
    'M10.500 17a6.500 6.500 0 1 0 0-13 6.500 6.500 0 0 0 0 13zM15.500 15.500l4.500 4.500M8 10.500l2 2 3.500-3.800',
  签署合同: 'M4 20.500h16M6.500 16.500l1-3.700 8.700-8.700 2.700 2.700-8.700 8.700z',
};

/**
 * The order on the screen is the order of the entries in `stages`, as `Object.entries` keeps
 * insertion order for such keys. `flex: 1` gives the items equal widths, provided that the parent
 * is a row. The shift by 12 centres the 24 by 24 drawing in the circle of 48: (48 - 24) / 2 = 12.
 * A path drawn on another ground would sit off centre.
 */
export const Stages = () =>
  Object.entries(stages).map(([label, path]) => (
    <View key={label} style={{ flex: 1, alignItems: 'center', gap: 8 }}>
      <Svg width={48} height={48} viewBox="0 0 48 48">
        <Circle cx={24} cy={24} r={24} fill="#E8F4FF" />
        <G transform="translate(12 12)">
          <Path
            d={path}
            fill="none"
            stroke={appTheme.$global_base}
            strokeWidth={1.8}
            strokeLinecap="round"
            strokeLinejoin="round"
          />
        </G>
      </Svg>
      <Text style={{ fontSize: 13, lineHeight: 18, color: appTheme.$color_text_base }}>{label}</Text>
    </View>
  ));

/** Signs of companies that supply already, each on a 40 by 40 ground. */
const companies: Record<string, [colour: string, path: string]> = {
  晨露蔬果: ['#2FAE68', 'M20 34C8 28 8 14 20 6c12 8 12 22 0 28zM20 34V16'],
  禾谷里: [
    '#D99A1C',
    'M20 35V8M20 16c-6 0-8-4-8-8 6 0 8 4 8 8zm0 0c6 0 8-4 8-8-6 0-8 4-8 8zm0 10c-6 0-8-4-8-8 6 0 8 4 8 8zm0 0c6 0 8-4 8-8-6 0-8 4-8 8z',
  ],
  蓝湾水产: ['#1E7FD0', 'M5 20c7-11 19-11 25 0-6 11-18 11-25 0zM30 20l6-7v14zM12 18v.2'],
  暖阳蛋业: ['#F08A24', 'M20 6c7 0 11 10 11 17a11 11 0 0 1-22 0C9 16 13 6 20 6z'],
  山口粮油: ['#7B5BC4', 'M4 32 15 12l7 12 4-7 10 15z'],
  味坊巷: ['#D8443A', 'M8 16h24l-3 16H11zM6 16h28M15 16c0-7 10-7 10 0'],
};

/**
 * At 31.5% three tiles take 94.5% of a row and leave 5.5% for two gaps, so the six entries fill
 * two rows if the parent wraps. Wider gaps would push the third tile down. The 40 by 40 ground is
 * shown at 44, so drawings and strokes grow by a tenth.
 */
export const Companies = () =>
  Object.entries(companies).map(([name, [colour, path]]) => (
    <View
      key={name}
      style={{
        width: '31.5%',
        aspectRatio: 1,
        alignItems: 'center',
        justifyContent: 'center',
        gap: 6,
        borderRadius: 6,
        backgroundColor: '#FFFFFF',
      }}
    >
      <Svg width={44} height={44} viewBox="0 0 40 40">
        <Path
          d={path}
          fill="none"
          stroke={colour}
          strokeWidth={2.6}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </Svg>
      <Text style={{ fontSize: 13, lineHeight: 18, fontWeight: '600', color: colour }}>{name}</Text>
    </View>
  ));
