import { type ComponentType, type ReactNode, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

export interface Frame {
  x: number;
  y: number;
  width: number;
  height: number;
}

interface RendererProps {
  /** The trigger's place in the layer, and the layer's size. */
  anchor: Frame;
  layer: { width: number; height: number };
  /** False until the places are measured. */
  ready: boolean;
  /** From 0, closed, to 1, open. */
  progress: Animated.Value;
  placement: string;
  slide: string;
  anchorStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
}

const between = (value: number, low: number, high: number) => Math.max(low, Math.min(value, high));

/** A panel as wide as the screen, which slides out at the trigger's edge and dims the page. */
function SlideMenu({ anchor, layer, ready, progress, slide, anchorStyle, children }: RendererProps) {
  const [height, setHeight] = useState<number>();
  const up = slide === 'up';
  const edge = between(up ? layer.height - anchor.y : anchor.y + anchor.height, 0, layer.height);
  const hidden = up ? (height ?? 0) : -(height ?? 0);
  return (
    <View
      pointerEvents="box-none"
      style={[
        styles.slideArea,
        up ? { bottom: edge, top: 0, justifyContent: 'flex-end' } : { top: edge, bottom: 0 },
      ]}
    >
      <Animated.View pointerEvents="none" style={[styles.dim, { opacity: progress }]} />
      <Animated.View
        onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
        style={[
          anchorStyle,
          {
            opacity: ready && height !== undefined ? 1 : 0,
            transform: [
              { translateY: progress.interpolate({ inputRange: [0, 1], outputRange: [hidden, 0] }) },
            ],
          },
        ]}
      >
        {children}
      </Animated.View>
    </View>
  );
}

const gap = 8;

/** A bubble centred above or below the trigger, as far as the screen's edges allow. */
function Popover({ anchor, layer, ready, progress, placement, anchorStyle, children }: RendererProps) {
  const [size, setSize] = useState<{ width: number; height: number }>();
  const { width, height } = size ?? { width: 0, height: 0 };
  const middle = anchor.x + anchor.width / 2;
  const above = placement === 'top';
  const left = between(middle - width / 2, gap, layer.width - width - gap);
  const top = above ? anchor.y - height - gap : anchor.y + anchor.height + gap;
  const scale = progress.interpolate({ inputRange: [0, 1], outputRange: [0.92, 1] });
  return (
    <Animated.View
      onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}
      style={[styles.bubble, { left, top, opacity: ready && size ? progress : 0, transform: [{ scale }] }]}
    >
      <View
        style={[
          styles.pointer,
          { left: between(middle - left - 5, 8, width - 18) },
          above ? { bottom: -5 } : { top: -5 },
          anchorStyle,
        ]}
      />
      {children}
    </Animated.View>
  );
}

/** The ways to show the options, by the names that screens give as `type`. */
export const renderers: Record<string, ComponentType<RendererProps> | undefined> = { SlideMenu, Popover };

const styles = StyleSheet.create({
  slideArea: { position: 'absolute', left: 0, right: 0, overflow: 'hidden' },
  dim: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.4)' },
  bubble: { position: 'absolute', minWidth: 96 },
  pointer: {
    position: 'absolute',
    width: 10,
    height: 10,
    backgroundColor: '#FFFFFF',
    transform: [{ rotate: '45deg' }],
  },
});
