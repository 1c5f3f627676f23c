import { InputItem, Switch } from '@zv/legacy-kit';
import { StyleSheet, Text } from 'react-native';
import { blocks } from '../../ui/theme/blocks';
import { color } from '../../ui/theme/color';

export interface Row {
  label: string;
  /** The placeholder of a text field. */
  input?: string;
  /** The text at the right of a row that only looks like a choice. */
  choice?: string;
  /** A fixed value. */
  value?: string;
  isSwitch?: boolean;
}

interface Props extends Row {
  isOn?: boolean;
  onSwitch?: (isOn: boolean) => void;
}

/** A row of the sample forms: nothing that is entered is kept. */
export const FormRow = ({ label, input, choice, value, isSwitch, isOn, onSwitch }: Props) => {
  const name = <Text style={[blocks.text, styles.label]}>{label}</Text>;
  if (input !== undefined)
    return (
      <InputItem
        accessibilityLabel={label}
        textAlign="right"
        arrow="right"
        placeholder={input}
        placeholderTextColor={color.grayT}
      >
        {name}
      </InputItem>
    );
  return (
    <InputItem
      editable={false}
      textAlign="right"
      arrow={choice === undefined ? false : 'right'}
      unEditableStyle={[blocks.text, styles.given]}
      value={isSwitch ? undefined : (choice ?? value)}
      extra={
        isSwitch ? (
          <Switch accessibilityLabel={label} checked={isOn} color={color.theme} onChange={onSwitch} />
        ) : undefined
      }
    >
      {name}
    </InputItem>
  );
};

const styles = StyleSheet.create({
  label: { marginRight: 12 },
  given: { color: '#666666' },
});
