/*
 * Holds the styles of the picker's view, with sizes taken from the device. The loading box is as
 * wide as the screen, like a level's list, because paging counts in whole screen widths.
 */
import { BottomHeight, DEVICE_HEIGHT, DEVICE_WIDTH, isIphoneX } from '../../device';
import { CStyleSheet } from '../../primitivesIndex';

/**
 * The width of `defaultTabBox` is also read as a number: on a screen 375 wide, a tab is 75 and its
 * label at most 71.
 */
export const flatPickerStyles = CStyleSheet.create({
  outBox: {
    height: DEVICE_HEIGHT * 0.37,
    paddingBottom: isIphoneX ? BottomHeight : 10,
    backgroundColor: '$container_bg_color',
  },
  tabsBox: {
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: CStyleSheet.hairlineWidth,
    borderColor: '$border_color',
    backgroundColor: '$container_bg_color',
  },
  tabs: { flexShrink: 1 },
  defaultTabBox: { width: DEVICE_WIDTH / 5 },
  textOK: { marginHorizontal: 16, color: '$primary_color' },
  textUnOK: { marginHorizontal: 16, color: '$text_color_forbidden' },
  activityIndicatorBox: {
    width: DEVICE_WIDTH,
    height: '100%',
    alignItems: 'center',
    justifyContent: 'center',
  },
  horScrollBox: {},
});
