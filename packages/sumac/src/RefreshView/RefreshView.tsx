import { type ReactNode, type Ref, useImperativeHandle, useState } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { type StyleOverrides, useStyleNew, useThemeNew } from '../foundation/styles';
import type { Tokens } from '../foundation/tokens';
import { Icon, type IconName } from '../Icon/Icon';
import { Loading } from '../Loading/Loading';

/** The state of a strip. Callers may use states of their own too. */
export type RefreshState =
  'idle' | 'pullWithinLimit' | 'pullOverLimit' | 'refreshing' | 'finish' | (string & {});

export type HintPosition = 'left' | 'right' | 'top' | 'bottom';

export interface RefreshViewHandle {
  setState: (state: RefreshState) => void;
}

export interface RefreshViewProps {
  height?: number;
  /** The hint beside the spinner; null for none. */
  hint?: ((state: RefreshState) => ReactNode) | null | false;
  hintPosition?: HintPosition;
  /** The name of an icon over the spinner's corner. */
  background?: (state: RefreshState) => IconName | undefined;
  /** Replaces the whole strip in the states for which it returns something. */
  renderRefreshView?: (state: RefreshState) => ReactNode;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides;
  ref?: Ref<RefreshViewHandle>;
}

const refreshViewStyles = (tokens: Tokens) =>
  ({
    wrapper: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
    hintStyle: { fontSize: tokens.font_size_tag, color: tokens.text_color_sub },
  }) as const;

const parts = StyleSheet.create({
  column: { alignItems: 'center' },
  spinner: { width: 16, height: 16, margin: 8 },
  background: { position: 'absolute', top: 0, right: 0 },
});

const refreshing = () => '正在刷新';

/** The strip of a list that is pulled: a spinner with a hint, drawn for the state that its owner sets. */
export function RefreshView(props: RefreshViewProps) {
  const { hint = refreshing, hintPosition = 'right', background } = props;
  const [state, setState] = useState<RefreshState>('idle');
  useImperativeHandle(props.ref, () => ({ setState }), []);
  const styles = useStyleNew(refreshViewStyles, props.styles);
  const { text_color_hint } = useThemeNew();

  const own = props.renderRefreshView?.(state);
  if (own) return own;

  const said = hint ? hint(state) : null;
  const hintAt = (position: HintPosition) => {
    if (position !== hintPosition) return null;
    return typeof said === 'string' ? <Text style={styles.hintStyle}>{said}</Text> : said;
  };
  const icon = background?.(state);
  return (
    <View style={[styles.wrapper, { height: props.height }, props.style]}>
      {hintAt('left')}
      <View style={parts.column}>
        {hintAt('top')}
        <View style={parts.spinner}>
          <Loading size={16} indicatorWidth={1} />
          {icon ? <Icon icon={icon} size={16} color={text_color_hint} style={parts.background} /> : null}
        </View>
        {hintAt('bottom')}
      </View>
      {hintAt('right')}
    </View>
  );
}
