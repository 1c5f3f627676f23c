/*
 * Draws a title row whose right side, the value and its arrow, can be pressed, and the children
 * below it while it is open. `headerType` decides three things: the state at the start, the arrow,
 * and whether a press folds the content or only tells the caller. The open state lives here and is
 * worked out again when `headerType` changes, so the caller can't steer it through `openDefault`
 * afterwards.
 */
import { type ReactNode, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { entriesOf } from '../../common/commonUtils';
import { useGivenState } from '../../common/useGivenState';
import type { NamedParts } from '../../common/useNamedParts';
import { useOnceDrawn } from '../../common/useOnceDrawn';
import { CommonIcon } from '../../display/CommonIcon/CommonIcon';
import { CStyleSheet, Text, TouchableOpacity, View } from '../../primitivesIndex';
import { mergeStyles, type Themed } from '../../theme/resolve';

/** A press toggles only "fold". "open" and "close" are fixed, "null" and "right" keep `openDefault`. */
type HeaderType = 'null' | 'right' | 'open' | 'close' | 'fold' | (string & {});

interface Props {
  data: {
    title?: string | null;
    /**
     * With tips beside it, the title takes at most 60% of the line. Without them it may fill the
     * line and shrinks only when it must.
     */
    tips?: string | null;
    /**
     * Each entry gets a line of its own under the title, and an empty list draws nothing.
     */
    subtitles?: readonly string[] | null;
    value?: string | number | null;
  };
  headerType?: HeaderType;
  openDefault?: boolean;
  /** The colour of the mark before the title. Without it, there is no mark. */
  markColor?: string;
  /**
   * Called once for a press under each header type, also where nothing folds.
   */
  onPressHeader?: () => void;
  style?: StyleProp<Themed<ViewStyle>>;
  /** Only the styles of the first render are used. */
  styles?: NamedParts<typeof looks>;
  /** Shown while it is open. */
  children?: ReactNode;
}

/**
 * An unknown type gets the up or down arrow like "fold", although a press doesn't toggle it.
 */
function arrowOf(type: HeaderType, isOpen: boolean) {
  if (type === 'null') return undefined;
  if (type === 'right') return 'ic_arrow_right';
  return isOpen ? 'ic_arrow_up' : 'ic_arrow_down';
}

/** A title with its figure, and content below that can be folded. */
export function ProfitHeader(props: Props) {
  const { data, headerType = 'null', openDefault = false, markColor, onPressHeader } = props;
  const [styles] = useState(() => mergeStyles(looks, props.styles));
  // The function runs again for a new `headerType` only. With `openDefault` true, "close" starts
  // closed, a change to "fold" then opens it, and setting `openDefault` to false after that leaves
  // it open.
  const [isOpen, setOpen] = useGivenState(headerType, () =>
    headerType === 'open' || headerType === 'close' ? headerType === 'open' : openDefault,
  );
  const onceDrawn = useOnceDrawn();
  const arrow = arrowOf(headerType, isOpen);
  const subtitles = entriesOf(data.subtitles);

  function press() {
    // The other types change no state here, so there is no redraw to wait for and the caller is
    // told at once.
    if (headerType !== 'fold') return onPressHeader?.();
    setOpen(!isOpen);
    // The call waits until the new state is drawn, so that a caller who looks at or measures the
    // content finds it already folded or unfolded.
    onceDrawn(() => onPressHeader?.());
  }

  return (
    <View style={[styles.outBox, props.style]}>
      <View style={[styles.rowBox, isOpen ? styles.openBox : styles.closeBox]}>
        <View style={{ flex: 1 }}>
          <View style={{ flexDirection: 'row', alignItems: 'center' }}>
            {markColor ? <View style={[styles.mark, { backgroundColor: markColor }]} /> : null}
            <Text style={[data.tips ? besideTips : { flexShrink: 1 }, styles.textHeaderTitle]}>
              {data.title}
            </Text>
            <Text style={styles.textTip}>{data.tips}</Text>
          </View>
          {subtitles.length > 0 && <Text style={styles.textTime}>{subtitles.join('\n')}</Text>}
        </View>
        <TouchableOpacity
          accessibilityRole="button"
          hitSlop={{ left: 20, right: 10, top: 10, bottom: 10 }}
          style={{ flexDirection: 'row', alignItems: 'center' }}
          onPress={press}
        >
          <Text style={styles.textValue}>{data.value}</Text>
          {arrow && <CommonIcon name={arrow} size={16} color="$text_color_sub" style={{ marginLeft: 4 }} />}
        </TouchableOpacity>
      </View>
      {isOpen ? props.children : null}
    </View>
  );
}

// Two long texts share the line.
const besideTips = { maxWidth: '60%' } as const;

/**
 * The empty parts `outBox`, `openBox` and `closeBox` give callers a name to style. The last two
 * let the title row look different when open and when closed.
 */
const looks = CStyleSheet.create({
  outBox: {},
  rowBox: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 12,
    paddingHorizontal: 16,
    backgroundColor: '$container_bg_color',
  },
  openBox: {},
  closeBox: {},
  mark: { width: 3, height: 16, marginRight: 8, borderRadius: 2 },
  textHeaderTitle: { color: '$text_color', fontSize: '$font_size', fontWeight: 'bold' },
  textTip: { flexShrink: 1, marginLeft: 8, color: '$text_color_sub', fontSize: '$font_size_hint' },
  textTime: { marginTop: 8, color: '$text_color_sub', fontSize: 12, lineHeight: 16 },
  textValue: {
    color: '$text_color',
    fontSize: '$font_size',
    fontWeight: 'bold',
    includeFontPadding: false,
  },
});
