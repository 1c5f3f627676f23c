/*
 * Shows titles as equal segments and keeps the index of the chosen one in its own state. A press
 * on another segment updates that state and then tells the caller, who can't veto the change. The
 * release decides which style set applies and whether `radius` is used.
 */
import { useState } from 'react';
import { Pressable, type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { useRelease } from '../foundation/release';
import { type StyleOverrides, useStyleNew, useThemeNew } from '../foundation/styles';
import { segmentedControlStyles } from './styles';

export interface SegmentedControlProps {
  data: string[];
  /** The segment chosen at first. */
  selectedIndex?: number;
  /** The frame's corners, in the newer release. */
  radius?: number;
  onChange?: (title: string, index: number) => void;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides;
}

/** A row of segments of which one is chosen. */
export function SegmentedControl({
  data,
  selectedIndex = 0,
  radius = 4,
  onChange,
  style,
  styles: overrides,
}: SegmentedControlProps) {
  const { name, rules } = useRelease();
  const styles = useStyleNew(segmentedControlStyles[name], overrides);
  const { segmented_control_border_w, primary_color } = useThemeNew();
  // `selectedIndex` is read on the first render only. An index outside `data` is kept as it is and
  // leaves no segment active.
  const [chosen, setChosen] = useState(selectedIndex);
  const divider = { borderRightWidth: segmented_control_border_w, borderRightColor: primary_color };

  const press = (index: number, title: string) => {
    // Pressing the chosen segment again neither renders nor reports.
    if (index === chosen) return;
    setChosen(index);
    onChange?.(title, index);
  };

  // Later styles win, so `radius` must come after `style` to override its corners.
  return (
    <View
      accessibilityRole="radiogroup"
      style={[styles.wrapper, style, rules.segmentRadiusAfterStyle && { borderRadius: radius }]}
    >
      {data.map((title, index) => {
        // Compared by index, so equal titles remain separate segments.
        const active = index === chosen;
        return (
          <Pressable
            key={index}
            accessibilityRole="radio"
            accessibilityState={{ checked: active }}
            onPress={() => press(index, title)}
            style={[
              styles.itemStyle,
              styles.sizeMd,
              active && styles.itemActiveStyle,
              index < data.length - 1 && divider,
            ]}
          >
            <Text numberOfLines={1} style={[styles.itemTextStyle, active && styles.itemActiveTextStyle]}>
              {title}
            </Text>
          </Pressable>
        );
      })}
    </View>
  );
}
