import { StyleSheet } from 'react-native';
import { colors } from '../ui/theme/colors';

/** The cards of both price lists. */
export const rowStyles = StyleSheet.create({
  card: {
    marginHorizontal: 12,
    marginTop: 10,
    borderRadius: 8,
    overflow: 'hidden',
    paddingHorizontal: 15,
    backgroundColor: '#FFFFFF',
  },
  name: { fontSize: 16, lineHeight: 22, color: '#333333' },
  text: { fontSize: 14, lineHeight: 20, color: '#333333' },
  pale: { fontSize: 14, lineHeight: 20, color: '#999999' },
  money: { fontSize: 16, lineHeight: 22, color: colors.$moneyColor },
});
