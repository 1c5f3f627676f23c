/*
 * Draws the two small buttons beside a store's name on one shared rounded base. Both take their
 * state from props and keep none, so a label changes only when the parent passes a new value.
 */
import type { ComponentProps } from 'react';
import type { GestureResponderEvent, StyleProp, ViewStyle } from 'react-native';
import { CommonIcon } from '../../display/CommonIcon/CommonIcon';
import { CStyleSheet, Text, TouchableOpacity } from '../../primitivesIndex';
import type { Themed } from '../../theme/resolve';

/**
 * Props can replace the touch area, but a style is added to the pill's own because it is set after
 * the spread.
 */
const Pill = (props: ComponentProps<typeof TouchableOpacity>) => (
  <TouchableOpacity
    accessibilityRole="button"
    hitSlop={{ top: 10, bottom: 10 }}
    {...props}
    style={[styles.pill, props.style]}
  />
);

interface FollowProps {
  followed?: boolean;
  onPress?: (event: GestureResponderEvent) => void;
  style?: StyleProp<Themed<ViewStyle>>;
}

/**
 * The fixed width keeps the button from resizing when the icon goes and the label grows.
 */
export const FollowButton = ({ followed, onPress, style }: FollowProps) => (
  <Pill style={[{ width: 60, overflow: 'hidden' }, style]} onPress={onPress}>
    {!followed && <CommonIcon name="ic_follow" size={13} color="$primary_color" />}
    <Text style={[styles.text, { marginLeft: 2 }]}>{followed ? '已关注' : '关注'}</Text>
  </Pill>
);

interface PlanProps {
  /** 1: the store is in the plan already. Without a whole number, there is no button. */
  add?: unknown;
  onPress?: () => void;
  style?: StyleProp<Themed<ViewStyle>>;
}

/**
 * 0 offers to add the store and 1 to take it out. The string "1" is no integer, so it gives no
 * button.
 */
export const PlanAdd = ({ add, onPress, style }: PlanProps) =>
  Number.isInteger(add) ? (
    <Pill style={[{ paddingHorizontal: 8 }, style]} onPress={() => onPress?.()}>
      <Text style={styles.text}>{add === 1 ? '取消计划' : '加入计划'}</Text>
    </Pill>
  ) : null;

/**
 * The height of 24 and 10 of extra touch area on both sides make 44.
 */
const styles = CStyleSheet.create({
  pill: {
    height: 24,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: CStyleSheet.hairlineWidth,
    borderColor: '$primary_color',
    borderRadius: 12,
    backgroundColor: '$text_color_revert',
  },
  text: { color: '$primary_color', fontSize: 12 },
});
