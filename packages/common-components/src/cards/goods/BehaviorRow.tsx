/*
 * Draws one line with a coloured behaviour name and, after it, the business name in the remaining
 * width. `BehaviorRow` picks both out of the record and draws no row at all when both are empty,
 * so its top margin disappears too. `BehaviorText` is exported on its own because the vertical
 * goods card shows the behaviour without the business.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { isEmpty } from '../../common/commonUtils';
import { CStyleSheet, Text, View } from '../../primitivesIndex';
import type { Themed } from '../../theme/resolve';

export interface BehaviorRecord {
  behavior?: { name?: string | null; style?: { font_color?: string | null } | null } | null;
  business?: { name?: string | null } | null;
}

interface Props {
  data?: BehaviorRecord | null;
  style?: StyleProp<Themed<ViewStyle>>;
}

/** What the customer did with the goods, and what the business says of them. */
export function BehaviorRow({ data, style }: Props) {
  const { behavior, business } = data ?? {};
  if (isEmpty(behavior) && isEmpty(business)) return null;
  return (
    <View style={[styles.row, style]}>
      {behavior && <BehaviorText behavior={behavior} style={{ marginRight: 4 }} />}
      {!isEmpty(business?.name) && <Text style={styles.business}>{business!.name}</Text>}
    </View>
  );
}

/**
 * `Required` removes only the question mark, so null is still part of this type and `BehaviorText`
 * has to exclude it.
 */
type TextProps = Required<BehaviorRecord>['behavior'];

export const BehaviorText = ({ behavior, style }: { behavior: NonNullable<TextProps>; style: ViewStyle }) => {
  // `||` rather than `??`, so that an empty colour also falls back to the theme.
  const color = behavior.style?.font_color || '$text_color';
  return <Text style={[styles.text, { color }, style]}>{behavior.name}</Text>;
};

/**
 * Shared by both texts, so that they keep the same size and line height side by side.
 */
const text = { fontSize: '$font_size_hint', lineHeight: 16 } as const;

const styles = CStyleSheet.create({
  row: { marginTop: 3, flexDirection: 'row' },
  text,
  business: { ...text, flex: 1, color: '$text_color_sub' },
});
