/*
 * Draws one selectable row whose chosen state comes from the surrounding group's context and not
 * from state of its own. A press goes up through `setActive`, and the mark changes only when the
 * group passes down a new value. Settings given on the item win over those that the group
 * supplies.
 */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { ChoiceMark, ChoiceRow, type MarkPosition, type MarkType } from '../ChoiceMark/ChoiceMark';
import { type StyleOverrides, useThemeNew } from '../foundation/styles';
import { Icon } from '../Icon/Icon';
import { useRadioInject } from './context';

export interface RadioProps {
  name?: string;
  iconType?: MarkType;
  iconSize?: number;
  position?: MarkPosition;
  disabled?: boolean;
  /** Draws the mark in place of the kit's. */
  icon?: (active: boolean) => ReactNode;
  onPress?: () => void;
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides;
}

/** An item of a `RadioGroup`: active while the group's value is its name. */
export function Radio({
  name,
  iconType,
  iconSize,
  position,
  disabled = false,
  icon,
  onPress,
  children,
  style,
  styles,
}: RadioProps) {
  const { active, setActive, injectIconType, injectIconSize, injectPosition } = useRadioInject(name);
  const size = iconSize ?? injectIconSize;
  // An `iconType` that isn't a key of `marks` counts as not given, so the group's type is used.
  // Without either, `Mark` is undefined and the row gets no mark, unless `icon` draws one.
  const ownType = iconType && iconType in marks ? iconType : injectIconType;
  const Mark = ownType && marks[ownType];

  // The item's own handler runs before the group's. A radio without a name calls only its own, as
  // it has nothing to report.
  const press = () => {
    onPress?.();
    if (name !== undefined) setActive(name);
  };
  return (
    <ChoiceRow
      role="radio"
      chosen={active}
      disabled={disabled}
      mark={icon ? icon(active) : Mark && <Mark chosen={active} disabled={disabled} size={size} />}
      position={position ?? injectPosition}
      onPress={press}
      style={style}
      styles={styles}
    >
      {children}
    </ChoiceRow>
  );
}

/** A plain tick. An inactive item gets an empty box of the same size. */
function TickMark({ chosen, disabled, size }: { chosen: boolean; disabled: boolean; size: number }) {
  const tokens = useThemeNew();
  // The box keeps the width of the tick, so the content doesn't shift when the choice changes.
  if (!chosen) return <View style={{ width: size, height: size }} />;
  const color = disabled ? tokens.text_color_forbidden : tokens.primary_color;
  return <Icon icon="icon_check_outlined" size={size} color={color} />;
}

const marks = { check_fill: ChoiceMark, check_outlined: TickMark };
