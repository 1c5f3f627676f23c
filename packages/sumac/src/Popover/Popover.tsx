/*
 * Opens a bubble of items next to the element that was tapped. The items are drawn twice: always
 * as an invisible copy in a portal, and in the popup while it is open. A tap measures the layer,
 * the trigger and the copy together, stores the result and only then opens, so the bubble's size
 * is known before it appears. Tapping an item or closing the popup goes through the same change
 * function, which also tells the caller.
 */
import { Children, cloneElement, Fragment, isValidElement, type ReactNode, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { hexToRgba } from '../foundation/hexToRgba';
import { measureWithin } from '../foundation/measureWithin';
import { usePortal } from '../foundation/portal';
import { type Release, useRelease } from '../foundation/release';
import { useThemeNew } from '../foundation/styles';
import { TapView } from '../foundation/TapView';
import type { Tokens } from '../foundation/tokens';
import { Popup } from '../Popup/Popup';
import { Arrow } from './Arrow';
import type { PopoverItemProps } from './PopoverItem';
import { type Measures, type Placement, placeOf } from './placements';

export interface PopoverProps {
  /** The trigger: a short tap on it opens the bubble. */
  children?: ReactNode;
  wrapperStyle?: StyleProp<ViewStyle>;
  /** The bubble's items, which take `mode` and `onPress`, as `PopoverItem` does. */
  overlay?: ReactNode;
  placement?: Placement;
  mode?: 'light' | 'dark';
  showDivider?: boolean;
  overlayRadius?: number;
  /** Whether the page is dimmed; a tap beside the bubble closes it in any case. */
  mask?: boolean;
  duration?: number;
  style?: StyleProp<ViewStyle>;
  onVisibleChange?: (visible: boolean) => void;
}

interface Look {
  arrow: boolean;
  elevation?: number;
  darkBubble: string;
  darkDivider: (tokens: Tokens) => string;
}

/**
 * Keyed by release name, so the type demands an entry for each release. The divider is a function
 * because the tokens are known only while rendering.
 */
const looks: Record<Release['name'], Look> = {
  older: { arrow: false, darkBubble: hexToRgba('#000000', 0.8), darkDivider: () => 'white' },
  newer: {
    arrow: true,
    elevation: 2,
    darkBubble: 'rgb(43,43,43)',
    darkDivider: tokens => tokens.border_color,
  },
};

/**
 * Stands in until the first measurement, and for a trigger or bubble that is absent from the
 * result.
 */
const nowhere = { x: 0, y: 0, w: 0, h: 0 };

/** A small bubble of items beside its trigger. */
export function Popover(props: PopoverProps) {
  const { overlay, placement = 'bottomRight', mode = 'light', showDivider = true, overlayRadius = 2 } = props;
  const tokens = useThemeNew();
  const look = looks[useRelease().name];
  const light = mode === 'light';
  const color = light ? tokens.container_bg_color : look.darkBubble;

  const [open, setOpen] = useState(false);
  const [measures, setMeasures] = useState<Measures>({ layer: nowhere, trigger: nowhere, bubble: nowhere });
  const layerRef = useRef<View>(null);
  const copyRef = useRef<View>(null);
  const triggerRef = useRef<View>(null);

  // Nothing compares old and new here, so the caller is told on each call, even when the value
  // stays the same.
  const change = (visible: boolean) => {
    setOpen(visible);
    props.onVisibleChange?.(visible);
  };
  // Measures again on each tap, since the trigger may have moved and the items may have changed
  // size since the last one.
  const openBeside = () =>
    measureWithin(layerRef.current, triggerRef.current, copyRef.current).then(
      ([layer, trigger = nowhere, bubble = nowhere]) => {
        // Stored along with the opening, so the popup isn't shown at the position of an earlier
        // tap.
        setMeasures({ layer, trigger, bubble });
        change(true);
      },
      // A trigger that can't be measured has been unmounted, so nothing opens.
      () => {},
    );

  // toArray gives each child a key and drops null and booleans; the filter also removes plain
  // text, which can't take props. Dividers are counted on what remains, so two items and a `false`
  // get one divider.
  const elements = Children.toArray(overlay).filter(item => isValidElement<PopoverItemProps>(item));
  const items = elements.map((item, at) => (
    <Fragment key={item.key}>
      {cloneElement(item, {
        mode,
        // Replaces the item's own onPress, so that one is called from here, before the bubble
        // closes.
        onPress: () => {
          item.props.onPress?.();
          change(false);
        },
      })}
      {showDivider && at < elements.length - 1 && (
        <View
          style={{
            alignSelf: 'stretch',
            height: tokens.popover_divider_h,
            backgroundColor: light ? tokens.border_color : look.darkDivider(tokens),
          }}
        />
      )}
    </Fragment>
  ));

  // An invisible copy is measured before the bubble is shown.
  const copy = usePortal(
    <View ref={layerRef} collapsable={false} style={StyleSheet.absoluteFill} pointerEvents="none" aria-hidden>
      <View ref={copyRef} collapsable={false} style={layout.copy}>
        {items}
      </View>
    </View>,
  );

  return (
    <>
      <Popup
        visible={open}
        mask={props.mask ?? false}
        duration={props.duration ?? 200}
        style={props.style}
        contentStyle={[
          layout.bubble,
          { backgroundColor: color, borderRadius: overlayRadius, elevation: look.elevation },
          placeOf(placement, measures, tokens.popover_overlay_d),
        ]}
        onOpen={() => change(true)}
        onClose={() => change(false)}
      >
        {open && look.arrow && <Arrow placement={placement} color={color} />}
        {open && items}
      </Popup>
      <TapView
        ref={triggerRef}
        accessibilityState={{ expanded: open }}
        style={props.wrapperStyle}
        onPress={openBeside}
      >
        {props.children}
      </TapView>
      {copy}
    </>
  );
}

/**
 * The copy is hidden by opacity because it still needs a layout to be measured. Its absolute
 * position lets it shrink to its content instead of stretching across the layer.
 */
const layout = StyleSheet.create({
  copy: { position: 'absolute', opacity: 0 },
  bubble: { alignItems: 'flex-start' },
});
