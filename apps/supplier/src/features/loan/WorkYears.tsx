/*
 * Shows the chosen range of years in a read-only form row and opens the options below it when
 * pressed. The parent holds the value, and only whether the list is open is kept here.
 */
import { textInputDefaults } from '@zv/host';
import { type ComponentProps, useState } from 'react';
import { View } from 'react-native';
import { DropDownOption } from '../../ui/DropDownSelectList';
import { ErrorInputItem } from '../../ui/form/ErrorInputItem';
import { color } from '../../ui/theme/color';

/**
 * The order matters: the position counted from 1 is the value that is passed on, so 3-5年 is 2. New
 * options belong at the end, or the existing numbers change their meaning.
 */
const options = ['1-3年', '3-5年', '5年以上'];

/**
 * place and errorText come from the parent's form and go on to the row unchanged.
 */
interface Props extends Pick<ComponentProps<typeof ErrorInputItem>, 'place' | 'errorText'> {
  /** The place of the chosen option, counted from 1; 0 for none. */
  value: number;
  onChange: (value: number) => void;
}

/** How long the supplier has been in the trade; the choices open under the row. */
export function WorkYears({ value, onChange, ...row }: Props) {
  const [isOpen, setOpen] = useState(false);
  return (
    <View>
      <ErrorInputItem
        {...row}
        editable={false}
        textAlign="right"
        arrow="right"
        unEditableStyle={{ color: value > 0 ? color.fontColor : textInputDefaults.placeholderTextColor }}
        placeholder="请选择从业年数"
        value={options[value - 1] ?? ''}
        onPress={() => setOpen(!isOpen)}
      >
        从业年数
      </ErrorInputItem>
      {isOpen &&
        options.map((name, at) => (
          <DropDownOption
            key={name}
            name={name}
            isChecked={value === at + 1}
            onPress={() => {
              // at counts from 0, so the second option reports 2. Reading it back takes options[2
              // - 1], while 0 finds no option and leaves the placeholder.
              onChange(at + 1);
              setOpen(false);
            }}
          />
        ))}
    </View>
  );
}
