/*
 * Builds from the theme's tokens the styles that the tab bar and its items share. The button row
 * has a fixed height and the content takes what is left above it, with `homeBarHeight` kept free
 * below.
 */
import { homeBarHeight } from '@zv/phone';
import type { StyleFactory } from '../theme';

/**
 * `satisfies` checks the shape but keeps the inferred part names in the type, which an annotation
 * would widen to `string`.
 */
export const tabBarStyles = (tokens => ({
  tabbar: { flex: 1, paddingBottom: homeBarHeight },
  content: { flex: 1 },
  tabs: {
    height: tokens.$tab_bar_height,
    borderTopWidth: tokens.$border_width_md,
    borderTopColor: tokens.$border_color_base,
    borderStyle: 'solid',
    flexDirection: 'row',
  },
  barItem: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  barItemSelected: {},
  barIcon: { width: 28, height: 28, marginTop: 2 },
  barItemTitle: { fontSize: tokens.$font_size_base, marginTop: 2 },
  contentItem: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    left: 0,
    height: 0,
    backgroundColor: 'white',
  },
  contentItemSelected: { height: 'auto' },
  badge: {
    minWidth: 20,
    height: 20,
    borderRadius: 10,
    backgroundColor: tokens.$global_base,
    position: 'absolute',
    top: 0,
    left: 20,
    paddingHorizontal: tokens.$h_spacing_sm,
    justifyContent: 'center',
  },
  badgeText: { textAlign: 'center', color: 'white', fontSize: 12 },
})) satisfies StyleFactory<string>;
