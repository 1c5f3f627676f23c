/*
 * Draws a company's name and tags above a wrapping row of links. The whole block answers to a
 * press with the company's record, and each link has a nested press area that answers with its own
 * entry. What a link shows, and whether it appears at all, is decided by its entry.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { entriesOf, isEmpty } from '../../common/commonUtils';
import { CommonIcon } from '../../display/CommonIcon/CommonIcon';
import type { TagRecord } from '../../display/Tag/Tag';
import { Tags } from '../../display/Tag/Tags';
import { CStyleSheet, Text, TouchableOpacity, View } from '../../primitivesIndex';
import type { Themed } from '../../theme/resolve';
import { ThinDivider } from '../parts/ThinDivider';

interface LinkEntry {
  icon_name?: string | null;
  desc?: string;
  text_color?: string;
}

interface LinkRecord<Entry> {
  company_name?: string | null;
  main_tags?: readonly TagRecord[] | null;
  assist_list?: readonly Entry[] | null;
}

interface Props<Data, Entry> {
  /**
   * Data and Entry are inferred from what the caller passes, so the callbacks hand back the
   * caller's full types and not just the fields read here.
   */
  data: Data & LinkRecord<Entry>;
  onPress?: (data: Data) => void;
  onLongPress?: (data: Data) => void;
  onLinkPress?: (entry: Entry) => void;
  style?: StyleProp<Themed<ViewStyle>>;
}

/** A company with its links. */
export function BasicLink<Data, Entry extends LinkEntry>(props: Props<Data, Entry>) {
  const { data, onPress, onLongPress, onLinkPress, style } = props;
  const links = entriesOf(data.assist_list);
  // The innermost touchable takes a touch, so pressing a link calls `onLinkPress` and not
  // `onPress`. An entry with an empty `desc` draws nothing, not even its icon. With
  // `activeOpacity` at 1 the block doesn't fade under a finger.
  return (
    <TouchableOpacity
      activeOpacity={1}
      style={[{ backgroundColor: '$container_bg_color' }, style]}
      onPress={() => onPress?.(data)}
      onLongPress={() => onLongPress?.(data)}
    >
      <View style={{ flexDirection: 'row', alignItems: 'center' }}>
        {data.company_name ? (
          <Text numberOfLines={1} style={styles.name}>
            {data.company_name}
          </Text>
        ) : null}
        <Tags data={data.main_tags} />
      </View>
      <View style={styles.links}>
        {links.map((entry, index) =>
          isEmpty(entry.desc) ? null : (
            <TouchableOpacity
              key={index}
              accessibilityRole="button"
              // Less at the top, where the company's name has a press of its own.
              hitSlop={{ top: 6, bottom: 10 }}
              style={styles.link}
              onPress={() => onLinkPress?.(entry)}
            >
              {entry.icon_name ? (
                <CommonIcon
                  name={entry.icon_name}
                  size={12}
                  color={entry.text_color}
                  style={{ marginRight: 4 }}
                />
              ) : null}
              <Text style={[styles.desc, { color: entry.text_color }]}>{entry.desc}</Text>
              {index < links.length - 1 && <ThinDivider />}
            </TouchableOpacity>
          ),
        )}
      </View>
    </TouchableOpacity>
  );
}

/**
 * The name shrinks to leave room for the tags. A link is at most as wide as the row and its text
 * shrinks inside it, so a long link stays within the card instead of running over its edge.
 */
const styles = CStyleSheet.create({
  name: {
    flexShrink: 1,
    marginRight: 8,
    color: '$text_color',
    fontSize: '$font_size_md',
    fontWeight: 'bold',
  },
  links: { marginTop: 6, flexDirection: 'row', flexWrap: 'wrap', rowGap: 6, alignItems: 'center' },
  link: { maxWidth: '100%', flexDirection: 'row', alignItems: 'center' },
  desc: { flexShrink: 1, fontSize: '$font_size_sm' },
});
