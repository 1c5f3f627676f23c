import { StyleSheet } from 'react-native';
import { colors } from '../../ui/theme/colors';

/** The cards of the lines in delivery. */
export const cardStyles = StyleSheet.create({
  card: { marginTop: 10, backgroundColor: '#FFFFFF' },
  footer: {
    flexDirection: 'row',
    justifyContent: 'flex-end',
    gap: 12,
    marginHorizontal: 15,
    paddingVertical: 10,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: colors.$borderC,
  },
});
