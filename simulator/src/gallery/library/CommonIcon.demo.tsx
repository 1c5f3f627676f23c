/*
 * Draws the icons by name in a wrapping grid, then a few of them in theme colours and turned by
 * the arrow prop. The grid joins a written list of names with the keys of the library's own icon
 * table, so names added to that table appear by themselves.
 */
import { CommonIcon, Text, View } from 'common-components';
import type { GalleryEntry } from '../entry';
import { Piece } from '../Piece';
import { InThemes } from './InThemes';

/**
 * The space before the closing quote of the first string is needed: without it, split would join
 * ic_eye_close and ic_eye_open into one name.
 */
const documents =
  'ic_drag ic_drag_fuse ic_add_fill ic_pause ic_play ic_zelvo_logo ic_info_fill ic_unselected ic_eye_close ' +
  'ic_eye_open ic_follow ic_recommend ic_edit_second ic_notice';
/**
 * The Set drops names found in both sources, which keeps the React keys in the grid unique. It
 * holds insertion order, so the written names come first.
 */
const names = new Set([...documents.split(' '), ...Object.keys(CommonIcon.IconFontName)]);
const arrows = ['top', 'left', 'bottom', 'right'] as const;
const row = { flexDirection: 'row', flexWrap: 'wrap', gap: 16 } as const;

const Demo = () => (
  <>
    <Piece name="CommonIcon" about="every name">
      <View style={row}>
        {[...names].map(name => (
          <View key={name} style={{ width: 96, alignItems: 'center', gap: 4 }}>
            <CommonIcon name={name} size={28} color="$text_color" />
            <Text style={{ fontSize: '$font_size_tag' }}>{name}</Text>
          </View>
        ))}
      </View>
    </Piece>
    <Piece name="CommonIcon" about="in the theme's colours, and turned">
      <InThemes>
        <View style={row}>
          {arrows.map(arrow => (
            <CommonIcon key={arrow} name="ic_arrow_up" arrow={arrow} size={20} color="$primary_color" />
          ))}
          <CommonIcon name="ic_drag_fuse" size={28} color="$primary_color | 0.5" />
        </View>
      </InThemes>
    </Piece>
  </>
);

export default { name: 'CommonIcon', kit: 'component library', Demo } satisfies GalleryEntry;
