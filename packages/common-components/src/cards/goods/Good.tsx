/*
 * Draws a goods card, either as a row with a picture, texts and buttons or, with `vertical`,
 * through `VerticalGood`. `Good` resolves the named styles, lays out the time line, the picture
 * and the buttons, and hands the resolved styles to `Words`, which draws the texts, prices, tags
 * and coupons. The whole card is pressable, and the buttons inside it report to `onPressBtn`
 * instead. The only state is the folding, which `FoldingTags` keeps for itself.
 */
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { entriesOf } from '../../common/commonUtils';
import { type NamedParts, useNamedParts } from '../../common/useNamedParts';
import type { TagRecord } from '../../display/Tag/Tag';
import { TagText } from '../../display/Tag/TagText';
import { Button } from '../../forms/Button/Button';
import { Text, TouchableOpacity, View } from '../../primitivesIndex';
import { useTheme } from '../../theme/context';
import type { Themed } from '../../theme/resolve';
import { type BehaviorRecord, BehaviorRow } from './BehaviorRow';
import { CouponTags } from './CouponTags';
import { FoldingTags } from './FoldingTags';
import { goodLooks } from './goodLooks';
import { PictureOverFallback } from './PictureOverFallback';
import { type PriceRecord, PriceRow, type PriceStyles } from './PriceRow';
import { VerticalGood, type verticalLooks } from './VerticalGood';

export interface GoodRecord extends BehaviorRecord {
  image?: string | null;
  title?: string | null;
  /** Before the title. */
  mainTag?: readonly TagRecord[] | TagRecord | null;
  desc?: string | null;
  price?: readonly PriceRecord[] | null;
  tags?: readonly TagRecord[] | null;
  couponTags?: readonly TagRecord[] | null;
  time?: string | null;
  /**
   * Stands at the end of the time line, so the row form shows it only when there is a `time` and
   * `hideTime` is off.
   */
  status?: { label?: string | null; color?: string | null } | null;
  /** Beside the title. */
  right?: ReactNode | (() => ReactNode);
  /** Over the picture of the vertical form. */
  imgText?: string | null;
}

/**
 * `Action` is the caller's own type of button, so `onPressBtn` gives back the full record and not
 * just its label.
 */
interface Props<Action> {
  data: GoodRecord;
  onPress?: () => void;
  /** The tags begin folded. */
  foldTagsDefault?: boolean;
  /**
   * When left out, `FoldingTags` uses its own default and the tags can be folded.
   */
  foldAble?: boolean;
  /** Lines of tags when unfolded. */
  tagsLineCount?: number;
  btns?: readonly Action[] | null;
  onPressBtn?: (button: Action, index: number) => void;
  /** At the right, only the first button is shown. */
  btnPositon?: 'bottom' | 'right';
  /** Without a picture the texts begin at the left edge. */
  alignLeftWithoutImg?: boolean;
  /**
   * Puts a fallback under the picture, which shows through as long as the picture itself draws
   * nothing.
   */
  displayLoadErrorImage?: boolean;
  /**
   * `hidePriceTag` hides the tags beside the prices, `hideTags` those in `tags` but not the
   * coupons, and `hideTime` the whole line including the status.
   */
  showType?: { hidePriceTag?: boolean; hideTags?: boolean; hideTime?: boolean };
  vertical?: boolean;
  priceStyles?: PriceStyles;
  style?: StyleProp<Themed<ViewStyle>>;
  /**
   * Covers the parts of both forms, so a caller can pass the same object whichever form is shown.
   * `image` exists in both and applies to the one drawn.
   */
  styles?: NamedParts<typeof goodLooks & typeof verticalLooks>;
}

/** Goods with their picture, prices, tags and buttons. */
export function Good<Action extends { label?: string }>(props: Props<Action>) {
  const { data, onPress, btns, onPressBtn, btnPositon = 'bottom', alignLeftWithoutImg, style } = props;
  const { displayLoadErrorImage = true, showType = {} } = props;
  // Stands before the return for the vertical form, because a hook has to run on every render,
  // even if `vertical` changes.
  const styles = useNamedParts(goodLooks, props.styles);
  if (props.vertical)
    return <VerticalGood data={data} onPress={onPress} style={style} styles={props.styles} />;

  const { image, time, status } = data;
  const buttons = entriesOf(btns);
  // Without an image the place of the picture normally stays, so that the texts of several cards
  // line up. Only `alignLeftWithoutImg` gives it up, and the texts then begin at 16 instead of 16
  // + 58 + 12 = 86.
  const hasPicture = Boolean(image) || !alignLeftWithoutImg;
  // Shared by both button positions. The reported index is looked up in the caller's `btns`, not
  // taken from the drawn row; `key` only identifies the button within its row.
  const button = (record: Action, key: number, look: StyleProp<Themed<ViewStyle>>) => (
    <Button
      key={key}
      type="ghost-primary"
      style={look}
      onPress={() => onPressBtn?.(record, btns!.indexOf(record))}
    >
      {record.label}
    </Button>
  );
  return (
    <TouchableOpacity activeOpacity={1} style={[styles.outBox, style]} onPress={() => onPress?.()}>
      {time && !showType.hideTime ? (
        <View style={styles.timeBox}>
          <Text numberOfLines={1} style={styles.textTime}>
            {time}
          </Text>
          {status?.label ? (
            <Text
              numberOfLines={1}
              ellipsizeMode="middle"
              style={[styles.textStatus, status.color ? { color: status.color } : null]}
            >
              {status.label}
            </Text>
          ) : null}
        </View>
      ) : null}
      <View style={styles.contentBox}>
        {hasPicture && (
          <View>
            <PictureOverFallback image={image} hasFallback={displayLoadErrorImage} style={styles.image} />
          </View>
        )}
        <Words {...props} styles={styles} marginLeft={hasPicture ? 12 : 16} />
        {btnPositon === 'right' && buttons[0] && button(buttons[0], 0, styles.rightButton)}
      </View>
      {btnPositon === 'bottom' && buttons.length > 0 && (
        <View style={styles.bottomBtnsBox}>
          {buttons.map((record, index) =>
            button(record, index, [styles.bottomBtn, { marginRight: index < buttons.length - 1 ? 12 : 0 }]),
          )}
        </View>
      )}
    </TouchableOpacity>
  );
}

/**
 * Takes the card's props with two differences: `styles` holds every part, already resolved, and
 * therefore has to be passed after the spread props, and `marginLeft` depends on whether a picture
 * is there.
 */
interface WordsProps extends Omit<Props<never>, 'styles' | 'btns' | 'onPressBtn'> {
  styles: Required<NamedParts<typeof goodLooks>>;
  marginLeft: number;
}

/** The texts beside the picture. */
function Words({ data, showType = {}, styles, marginLeft, ...props }: WordsProps) {
  const { theme } = useTheme();
  const { title, desc, price, tags, couponTags, right } = data;
  // With only a title and perhaps a description, the texts are centred against the picture. The
  // data alone decides: tags hidden through `showType` still count, and so does a single price.
  const isShort = [tags, price, couponTags].every(list => entriesOf<unknown>(list).length === 0);
  return (
    <View style={[styles.contentView, { marginLeft }, isShort && { justifyContent: 'center' }]}>
      <View style={styles.titleView}>
        <View style={{ flex: 1 }}>
          {title ? (
            <TagText tags={data.mainTag} style={styles.textTitle}>
              {title}
            </TagText>
          ) : null}
        </View>
        <View>{typeof right === 'function' ? right() : right}</View>
      </View>
      {desc ? <Text style={styles.textDesc}>{desc}</Text> : null}
      {entriesOf(price).map((record, index) => (
        <PriceRow
          key={index}
          data={record}
          hidePriceTag={showType.hidePriceTag}
          style={styles.price}
          styles={props.priceStyles}
        />
      ))}
      {!showType.hideTags && (
        <FoldingTags
          data={tags}
          theme={theme}
          lineCount={props.tagsLineCount ?? 2}
          foldable={props.foldAble}
          foldDefault={props.foldTagsDefault ?? true}
          style={{ marginTop: 4 }}
        />
      )}
      <CouponTags data={couponTags} theme={theme} style={{ marginTop: 8, marginBottom: -10 }} />
      <BehaviorRow data={data} />
    </View>
  );
}
