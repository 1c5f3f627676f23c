import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { ConfirmBtns } from '../../forms/ConfirmBtns/ConfirmBtns';
import { CStyleSheet, GHScrollView, View } from '../../primitivesIndex';
import type { Themed } from '../../theme/resolve';
import { filterSeekBarUtils } from '../filterSeekBarUtils';

interface Props {
  style?: StyleProp<Themed<ViewStyle>>;
  children: ReactNode;
}

interface FrameProps extends Props {
  onPress: (button: 'reset' | 'confirm') => void;
}

/** A panel as high as its content, up to a limit, with its buttons at the foot. */
export const PanelFrame = ({ style, children, onPress }: FrameProps) => (
  <View style={[styles.panel, style]}>
    {children}
    <ConfirmBtns onItemPress={onPress} />
  </View>
);

/** The part of a panel that scrolls, except while the user drags a slider. */
export const PanelScroll = ({ style, children }: Props) => (
  <GHScrollView ref={filterSeekBarUtils.updateBoxRef} contentContainerStyle={style}>
    {children}
  </GHScrollView>
);

const styles = CStyleSheet.create({
  panel: { flexShrink: 1, backgroundColor: '$container_bg_color' },
});
