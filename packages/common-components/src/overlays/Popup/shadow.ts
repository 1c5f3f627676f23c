/**
 * Gives a view a soft shadow slightly below it, through `elevation` on Android.
 */
export const menuShadow = {
  shadowColor: '#000000',
  shadowOffset: { width: 0, height: 2 },
  shadowOpacity: 0.1,
  shadowRadius: 4,
  elevation: 20,
};
