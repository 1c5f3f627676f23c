import { InputItem } from '@zv/legacy-kit';
import type { ComponentProps, Ref } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';

interface Props extends ComponentProps<typeof InputItem> {
  /** The mistake in the row, shown below it. */
  errorText?: string;
  errorTextStyle?: StyleProp<TextStyle>;
  dividerStyle?: StyleProp<ViewStyle>;
  /** The `place` from `useForm`, which scrolls to the row. */
  place?: Ref<View>;
}

/** A row of a form that can show a mistake. */
export const ErrorInputItem = ({ errorText, errorTextStyle, dividerStyle, place, ...row }: Props) => (
  <View ref={place}>
    <InputItem {...row} border={errorText ? false : row.border} />
    {errorText ? (
      <>
        <Text accessibilityRole="alert" style={[styles.error, errorTextStyle]}>
          {errorText}
        </Text>
        <View style={[styles.divider, dividerStyle]} />
      </>
    ) : null}
  </View>
);

const styles = StyleSheet.create({
  error: { paddingLeft: 16, paddingRight: 16, paddingBottom: 11, fontSize: 12, color: '#FE0E0E' },
  divider: { height: StyleSheet.hairlineWidth, marginHorizontal: 16, backgroundColor: '#EEEEEE' },
});
