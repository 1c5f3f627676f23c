import { StyleSheet } from 'react-native';
import { color } from '../ui/theme/color';

/** The cards of the lines in delivery and their buttons. */
export const cardStyles = StyleSheet.create({
  card: { marginTop: 10, backgroundColor: '#FFFFFF' },
  footer: {
    flexDirection: 'row',
    justifyContent: 'flex-end',
    gap: 12,
    marginHorizontal: 15,
    paddingVertical: 10,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: '#E5E5E5',
  },
  button: { height: 44, minWidth: 112, paddingHorizontal: 12, borderRadius: 4, borderWidth: 1 },
  full: { borderColor: color.theme, backgroundColor: color.theme },
  fullText: { fontSize: 16, color: '#FFFFFF' },
  outlined: { borderColor: color.theme },
  outlinedText: { fontSize: 16, color: color.theme },
});
