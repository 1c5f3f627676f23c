/*
 * Makes the popup's layer and its mask fill their parent, with a themed mask colour.
 */
import { StyleSheet } from 'react-native';
import type { Tokens } from '../foundation/tokens';

export const popupStyles = (tokens: Tokens) => ({
  wrapper: { ...StyleSheet.absoluteFill },
  modalWrapper: { ...StyleSheet.absoluteFill, backgroundColor: tokens.popup_mask_color },
});
