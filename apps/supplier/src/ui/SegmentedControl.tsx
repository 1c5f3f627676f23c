import { appTheme } from '@zv/app-theme';
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';

interface Props {
  titles?: string[];
  /** The chosen pill, read whenever the parent renders. Without it the control keeps its own choice. */
  value?: number;
  /** Called on every tap, also on the chosen pill. */
  onValueChanged?: (index: number) => void;
  color?: string;
}

/** A row of pills with one chosen. Its touch area is higher than the pills. */
export function SegmentedControl(props: Props) {
  const { titles = [], value, onValueChanged, color = appTheme.$global_base } = props;
  const [choice, setChoice] = useState({ props, index: value ?? 0 });
  // New props mean that the parent has rendered since the tap, so its `value` counts again.
  const chosen = choice.props === props ? choice.index : (value ?? choice.index);

  return (
    <View accessibilityRole="radiogroup" style={styles.control}>
      <View style={styles.frame} />
      {titles.map((title, index) => {
        const isChosen = index === chosen;
        return (
          <Pressable
            key={title}
            accessibilityRole="radio"
            accessibilityState={{ checked: isChosen }}
            style={styles.touch}
            onPress={() => {
              onValueChanged?.(index);
              setChoice({ props, index });
            }}
          >
            <View style={[styles.pill, isChosen && { backgroundColor: color }]}>
              <Text style={[styles.title, isChosen && styles.chosenTitle]}>{title}</Text>
            </View>
          </Pressable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  control: { flexDirection: 'row', height: 44, paddingHorizontal: 2 },
  frame: {
    position: 'absolute',
    top: 10,
    bottom: 10,
    left: 0,
    right: 0,
    borderWidth: 1,
    borderRadius: 14,
    borderColor: '#747474',
  },
  touch: { justifyContent: 'center' },
  pill: { height: 20, justifyContent: 'center', paddingHorizontal: 5, borderRadius: 10 },
  title: { fontSize: 12, fontFamily: 'PingFangSC-Regular', color: '#383838' },
  chosenTitle: { color: '#FFFFFF' },
});
