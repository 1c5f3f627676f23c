import { Platform } from '../primitivesIndex';

/** A text box has a single line if it takes ten characters or fewer. */
const sizesFor = (maxLength: number) =>
  maxLength > 10
    ? { isLong: true, box: { height: 138 }, bottom: { height: 32 } }
    : { isLong: false, box: { height: 46 }, bottom: { height: 46 } };

export function questionBoxLooks(maxLength: number) {
  const { isLong, box, bottom } = sizesFor(maxLength);
  return {
    outBox: { ...box, marginTop: 12, paddingTop: 0, paddingBottom: 4 },
    textInput: { marginTop: 0, paddingTop: isLong ? 6 : 13, height: isLong ? 116 : 46, fontSize: 14 },
    bottom,
  };
}

export function actBoxLooks(maxLength: number) {
  const { isLong, box, bottom } = sizesFor(maxLength);
  // Centres a single line in its box. Android needs a padding above the text for that.
  const isIos = Platform.OS === 'ios';
  return {
    outBox: {
      ...box,
      paddingTop: 0,
      paddingBottom: 0,
      paddingHorizontal: 6,
      justifyContent: isIos && !isLong ? 'center' : 'flex-start',
    },
    textInput: {
      height: isLong ? 138 : 'auto',
      // Above the counter, which must not take the field's touches.
      zIndex: 1,
      fontSize: 14,
      paddingTop: isLong ? 6 : isIos ? 0 : 13,
    },
    bottom,
  } as const;
}
