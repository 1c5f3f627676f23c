/*
 * Shows tags in a box of animated height that clips the lines beyond the first while folded. A
 * press on the arrow runs `_changeFoldState`, which moves the height and the arrow's angle
 * together; `render` only binds these two values to the views. The fold state is a plain field and
 * not React state, so folding needs no new render. With `foldable` off there is no arrow and the
 * tags don't wrap.
 */
import { type ComponentProps, PureComponent } from 'react';
import { Animated } from 'react-native';
import { entriesOf } from '../../common/commonUtils';
import { CommonIcon } from '../../display/CommonIcon/CommonIcon';
import type { TagRecord } from '../../display/Tag/Tag';
import { Tags } from '../../display/Tag/Tags';
import { CStyleSheet, TouchableOpacity, View } from '../../primitivesIndex';
import type { Theme } from '../../theme/resolve';

export interface TagsProps<Data extends TagRecord = TagRecord> extends ComponentProps<typeof Tags<Data>> {
  /** With a theme, the texts are smaller. */
  theme?: Theme;
}

interface Props extends TagsProps {
  /** Lines of tags when unfolded. */
  lineCount?: number;
  foldable?: boolean;
  /**
   * Read only when the component is created; a later change has no effect on tags already shown.
   */
  foldDefault?: boolean;
}

export const tagTextSize = (theme?: Theme) =>
  ({ fontSize: theme ? '$font_size_tag' : '$font_size_hint' }) as const;

/** Tags that show only their first line until the user presses the arrow. */
export class FoldingTags extends PureComponent<Props> {
  LINE_HEIGHT = 16;
  LiNE_SPACE = 10;
  /**
   * Has to stand before `height` and `angle`, whose initial values depend on it. The two line
   * constants come first for the same reason.
   */
  private isFolded = this.props.foldDefault ?? false;
  private height = new Animated.Value(this.isFolded ? this.LINE_HEIGHT : this._getNotFoldHeight());
  private angle = new Animated.Value(this.isFolded ? 0 : 180);

  _getNotFoldHeight(): number {
    // Each line takes 24: a tag's height of 14 and its bottom margin of 10. The margin of the last
    // line is cut off, so two lines give 24 × 2 − 10 = 38 and one line gives 14.
    return 24 * (this.props.lineCount ?? 1) - this.LiNE_SPACE;
  }

  _changeFoldState = () => {
    const willFold = !this.isFolded;
    // The native driver can't animate `height`, which belongs to the layout, so both animations
    // run in JavaScript.
    const move = (value: Animated.Value, toValue: number) =>
      Animated.timing(value, { toValue, duration: 300, useNativeDriver: false });
    Animated.parallel([
      move(this.height, willFold ? this.LINE_HEIGHT : this._getNotFoldHeight()),
      move(this.angle, willFold ? 0 : 180),
    ]).start(({ finished }) => {
      // Changes only once the movement has ended. A press in the middle stops the running
      // animation with `finished` false and starts again towards the same target, so it doesn't
      // turn back.
      if (finished) this.isFolded = willFold;
    });
  };

  render() {
    const { data, style, theme, onPress, tagStyle, tagTextStyle, foldable = true } = this.props;
    if (entriesOf(data).length === 0) return null;
    // Keeps the number and only adds the unit that `rotate` needs: 0 becomes '0deg' when folded,
    // 180 becomes '180deg' when unfolded.
    const rotate = this.angle.interpolate({ inputRange: [-360, 360], outputRange: ['-360deg', '360deg'] });
    return (
      <View style={[styles.row, style]}>
        <Animated.View
          style={[{ height: this.height, overflow: 'hidden' }, foldable ? { flex: 1 } : { flexShrink: 1 }]}
        >
          <Tags
            data={data}
            style={foldable && { flexWrap: 'wrap' }}
            tagStyle={[styles.tag, tagStyle]}
            tagTextStyle={[tagTextSize(theme), tagTextStyle]}
            onPress={onPress}
          />
        </Animated.View>
        {foldable && (
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel="更多标签"
            hitSlop={15}
            style={{ marginTop: 3 }}
            onPress={this._changeFoldState}
          >
            <Animated.View style={{ transform: [{ rotate }] }}>
              <CommonIcon name="ic_arrow_down" size={10} color="$text_color_hint" />
            </Animated.View>
          </TouchableOpacity>
        )}
      </View>
    );
  }
}

/**
 * The tag's height and bottom margin add up to the 24 in `_getNotFoldHeight`, so they have to
 * change together.
 */
const styles = CStyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  tag: { height: 14, marginBottom: 10, paddingHorizontal: 3 },
});
