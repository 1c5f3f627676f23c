import { type Ref, useImperativeHandle, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { blocks } from './theme/blocks';
import { color } from './theme/color';
import { colors } from './theme/colors';
import { useBackKey } from './useBackKey';

export interface Option {
  id: number | string;
  name: string;
}

export interface DropDownSelectListHandle {
  /** Opens the closed list and closes the open one. */
  switchModal: () => void;
  closeModal: () => void;
}

interface Props {
  ref?: Ref<DropDownSelectListHandle>;
  data?: Option[];
  /** The option marked at first. Later the list keeps the choice itself. */
  checkedId?: Option['id'];
  /** Open at first. */
  visible?: boolean;
  /** How the chosen option is marked besides its colour. */
  mark?: Mark;
  handlePress?: (option: Option) => void;
  /** Both are called before the list opens or closes. */
  switchModal?: () => void;
  closeModal?: () => void;
}

const Tick = ({ colour }: { colour: string }) => (
  <Svg width={20} height={20} viewBox="0 0 20 20">
    <Path
      d="m3.5 10.5 4.5 4.5 8.5-9.5"
      stroke={colour}
      strokeWidth={2}
      strokeLinecap="round"
      strokeLinejoin="round"
      fill="none"
    />
  </Svg>
);

type Mark = 'tick' | 'underline';

interface OptionProps {
  name: string;
  isChecked: boolean;
  mark?: Mark;
  /** The colour of the checked option. */
  colour?: string;
  /** A checkbox where several may be chosen. */
  role?: 'radio' | 'checkbox';
  onPress: () => void;
}

export const DropDownOption = (props: OptionProps) => {
  const { name, isChecked, mark = 'tick', colour = color.theme, role = 'radio', onPress } = props;
  return (
    <Pressable
      accessibilityRole={role}
      accessibilityState={{ checked: isChecked }}
      style={({ pressed }) => [styles.option, pressed && blocks.pressed]}
      onPress={onPress}
    >
      <Text style={[styles.name, isChecked && { color: colour }, isChecked && markStyles[mark]]}>{name}</Text>
      {isChecked && mark === 'tick' && <Tick colour={colour} />}
    </Pressable>
  );
};

/** A drop-down list with a single choice. Its parent opens it through the `ref`. */
export function DropDownSelectList({
  ref,
  data = [],
  checkedId = 0,
  visible = false,
  mark = 'tick',
  handlePress,
  switchModal,
  closeModal,
}: Props) {
  const [isOpen, setIsOpen] = useState(visible);
  const [checked, setChecked] = useState(checkedId);
  const close = () => {
    closeModal?.();
    setIsOpen(false);
  };
  useBackKey(isOpen, close);
  useImperativeHandle(ref, () => ({
    switchModal() {
      switchModal?.();
      setIsOpen(open => !open);
    },
    closeModal: close,
  }));

  function choose(option: Option) {
    handlePress?.(option);
    close();
    setChecked(option.id);
  }

  if (!isOpen) return null;
  return (
    <View style={styles.layer}>
      <ScrollView style={styles.options} bounces={false}>
        {data.map(option => (
          <DropDownOption
            key={option.id}
            name={option.name}
            isChecked={option.id === checked}
            mark={mark}
            onPress={() => choose(option)}
          />
        ))}
      </ScrollView>
      <Pressable accessibilityRole="button" accessibilityLabel="关闭" style={styles.rest} onPress={close} />
    </View>
  );
}

const dimmed = 'rgba(0, 0, 0, 0.4)';

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, zIndex: 1 },
  options: { flexGrow: 0, flexShrink: 1, backgroundColor: dimmed },
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 12,
    minHeight: 46,
    paddingVertical: 12,
    paddingHorizontal: 15,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: colors.$borderC,
    backgroundColor: '#FFFFFF',
  },
  name: { flexShrink: 1, fontSize: 15, lineHeight: 21, color: colors.$TColor },
  /** A tap here closes the list, so it stays visible under the longest one. */
  rest: { flex: 1, minHeight: 96, backgroundColor: dimmed },
});

const markStyles = StyleSheet.create({
  tick: {},
  underline: { textDecorationLine: 'underline', textDecorationColor: color.theme },
});
