/*
 * Draws an open menu above the page and animates it in and out. The layer measures itself and the
 * trigger, and hands both places with a shared progress value to the renderer chosen by `type`. A
 * touch beside the menu, the back key or a choice calls `onClose`; the owner then sets `visible`
 * to false, and `onGone` follows when the progress is back at 0.
 */
import { ground, InFront, useBackKey } from '@zv/phone';
import { type RefObject, useEffect, useRef, useState } from 'react';
import { Animated, Easing, Pressable, StyleSheet, Text, View } from 'react-native';
import { type StyleFactory, useThemedStyles } from '../theme';
import type { MenuConfig, MenuEntry } from './config';
import { type Frame, renderers } from './renderers';

const menuStyles = (tokens => ({
  options: { backgroundColor: '#FFFFFF' },
  option: { minHeight: 44, paddingHorizontal: 16, justifyContent: 'center' },
  border: {
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: tokens.$border_color_secondary,
  },
})) satisfies StyleFactory<string>;

interface MenuLayerProps {
  config: MenuConfig;
  trigger: RefObject<View | null>;
  visible: boolean;
  /**
   * Asks the owner to set `visible` to false; the layer doesn't hide itself.
   */
  onClose: () => void;
  /** Called after the closing animation. */
  onGone: () => void;
}

/**
 * Stands in until the first measurement. The renderers stay transparent while `ready` is false, so
 * a menu at this place isn't seen.
 */
const nowhere: Frame = { x: 0, y: 0, width: 0, height: 0 };

/** The open menu above the page; a touch beside it closes it. */
export function MenuLayer({ config, trigger, visible, onClose, onGone }: MenuLayerProps) {
  const parts = useThemedStyles(menuStyles, config.menuStyle);
  const layer = useRef<View>(null);
  const list = useRef<View>(null);
  const [places, setPlaces] = useState<{ anchor: Frame; layer: Frame }>();
  const [progress] = useState(() => new Animated.Value(0));
  const gone = useRef(onGone);
  // The owner passes a new function at each render. The ref gives the animation's callback the
  // latest one without making it a dependency, which would restart the animation.
  gone.current = onGone;

  // Both places come in window coordinates, but the menu is positioned inside the layer. With the
  // layer at y 80 and the trigger at y 200, the anchor's y is 120.
  const measure = () =>
    layer.current?.measureInWindow((x, y, width, height) =>
      trigger.current?.measureInWindow((left, top, w, h) =>
        setPlaces({
          layer: { x, y, width, height },
          anchor: { x: left - x, y: top - y, width: w, height: h },
        }),
      ),
    );

  useEffect(() => {
    const run = Animated.timing(progress, {
      toValue: visible ? 1 : 0,
      duration: 200,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: true,
    });
    // A stopped animation reports `finished` as false. So a menu that is opened again while it
    // closes isn't removed by the earlier run, and the new run starts from the current progress.
    run.start(({ finished }) => finished && !visible && gone.current());
    return () => run.stop();
  }, [visible, progress]);

  useBackKey(visible, onClose);

  // The menu starts to close before the entry's code runs, so that code can already open something
  // else.
  const select = (entry: MenuEntry) => {
    onClose();
    entry.onSelect?.(entry);
  };
  const { option } = config.customStyles;
  // An unknown `type` falls back to the bubble.
  const Renderer = renderers[config.type] ?? renderers.Popover!;
  // The full-size `Pressable` comes before the renderer and so lies under it: it gets just the
  // touches that miss the menu. Entries use their index as React key, since their own `key` values
  // may repeat.
  return (
    <View
      ref={layer}
      collapsable={false}
      style={StyleSheet.absoluteFill}
      // The page can be used while the menu closes.
      pointerEvents={visible ? 'auto' : 'none'}
      onLayout={measure}
    >
      <Pressable {...ground(onClose)} style={StyleSheet.absoluteFill} />
      <Renderer
        ready={places !== undefined}
        anchor={places?.anchor ?? nowhere}
        layer={places?.layer ?? nowhere}
        progress={progress}
        placement={config.placement}
        slide={config.slide}
        anchorStyle={config.customStyles.anchor}
      >
        <View
          ref={list}
          collapsable={false}
          accessibilityRole="menu"
          style={[parts.options, option.container]}
        >
          {config.options.map((entry, index) => (
            <Pressable
              key={index}
              accessibilityRole="menuitem"
              onPress={() => select(entry)}
              style={[
                parts.option,
                index < config.options.length - 1 && parts.border,
                option.wrapper,
                option.touchable,
              ]}
            >
              {entry.children ?? <Text style={option.text}>{entry.text}</Text>}
            </Pressable>
          ))}
        </View>
      </Renderer>
      {visible && <InFront on={list} />}
    </View>
  );
}
