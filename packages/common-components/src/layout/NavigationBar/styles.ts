import { NavgationBarHeight, StatusBarHeight } from '../../device';
import { CStyleSheet } from '../../primitivesIndex';

interface Colours {
  iconColor?: string;
  bgColor?: string;
  textColor?: string;
}

/** The bar's colours by its type. Missing ones come from the theme. */
export const ConfigColors: Record<'light' | 'default' | 'primary', Colours> = {
  light: { iconColor: '$text_color_revert', bgColor: 'transparent', textColor: '$text_color_revert' },
  default: {},
  primary: { iconColor: '$text_color_revert', bgColor: '$primary_color', textColor: '$text_color_revert' },
};

const side = {
  position: 'absolute',
  height: '100%',
  maxWidth: 100,
  paddingHorizontal: 16,
  flexDirection: 'row',
  alignItems: 'center',
} as const;

export const barStyles = ({ bgColor, textColor }: Colours) =>
  CStyleSheet.create({
    style: { width: '100%', backgroundColor: bgColor ?? '$container_bg_color' },
    wrapper: {
      width: '100%',
      height: NavgationBarHeight + StatusBarHeight,
      borderBottomWidth: 1,
      borderColor: '$border_color',
    },
    navigationBarWrapper: { flex: 1, flexDirection: 'row', marginTop: StatusBarHeight },
    titleWrapper: {
      flex: 1,
      paddingLeft: 60,
      paddingRight: 60,
      alignItems: 'center',
      justifyContent: 'center',
    },
    leftWrapper: { ...side, left: 0 },
    rightWrapper: { ...side, right: 0, justifyContent: 'flex-end' },
    titleStyle: { fontSize: 18, fontWeight: 'bold', color: textColor ?? '$text_color' },
    leftTextStyle: { flexShrink: 1, fontSize: 16, color: textColor ?? '$text_color' },
    rightTextStyle: { flexShrink: 1, fontSize: 16, color: textColor ?? '$primary_color' },
    background: { position: 'absolute', width: '100%', height: '100%' },
  });

export type BarPart = keyof ReturnType<typeof barStyles>;
