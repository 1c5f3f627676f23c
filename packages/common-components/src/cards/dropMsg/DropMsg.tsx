/*
 * Draws a push message from its optional header, body and answers in one of three forms. `DropMsg`
 * first settles which value stands where, depending on `type`, then lays the parts out from top to
 * bottom: header row, time, title, content, recording, buttons. A part without a value is left out
 * together with its margin. The component keeps no state: a press goes to the caller with the
 * message and the chosen answer.
 */
import { entriesOf } from '../../common/commonUtils';
import { Button } from '../../forms/Button/Button';
import { CStyleSheet, FastImage, Text, View } from '../../primitivesIndex';
import { Audio, type AudioProps } from './Audio';

interface MessageButton {
  content?: string | null;
  bg_color?: string | null;
  color?: string | null;
  /** Tells the caller which answer was given. */
  type?: string | null;
}

/** What a push message shows, as far as the server sends it. */
export interface MessagePanel {
  header?: { icon?: string | null; title?: string | null; color?: string | null } | null;
  body?: { title?: string | null; content?: string | null; time?: string | null } | null;
  bottom?: { button?: readonly MessageButton[] | null } | null;
}

interface Props<Message> {
  item: Message;
  type?: keyof typeof spaces;
  onPress?: (item: Message, answer: string) => void;
  /** The state of a recording that belongs to the message. */
  audio?: AudioProps;
  /**
   * Is passed to `Audio` before the fields of `audio` are spread, so an `onPressControl` inside
   * `audio` takes its place.
   */
  onPressControl?: () => void;
  contentLines?: number;
}

/** A push message: on its own with its answers, as an entry of a list, or inside another card. */
export function DropMsg<Message extends { panel?: MessagePanel | null }>(props: Props<Message>) {
  const { item, type = 'alert', onPress, audio, onPressControl, contentLines = 2 } = props;
  const panel: MessagePanel = item.panel ?? {};
  const header = panel.header ?? {};
  const { title, content, time } = panel.body ?? {};
  const given = entriesOf(panel.bottom?.button);
  // A message without answers still gets one button, so that an alert has something to press.
  // `understood` has no `type`, so pressing it reports 'cancel', as does an answer whose `type` is
  // null or empty.
  const buttons = given.length > 0 ? given : [understood];
  const space = spaces[type];
  const isEmbedded = type === 'embed';
  // Inside another card the header's own title and icon are ignored, and the body's title moves up
  // into the header row. The separate title further down is skipped for 'embed', or it would
  // appear twice.
  const headline = isEmbedded ? title : header.title;
  const icon = isEmbedded ? null : header.icon;
  // In a list the time stands at the end of the header row; the other forms give it a line of its
  // own. It is enough to open the row, even without a headline or an icon.
  const timeBeside = type === 'list' ? time : null;

  return (
    <View style={[styles.panel, type === 'alert' && styles.raised]}>
      {headline || icon || timeBeside ? (
        <View style={styles.header}>
          {icon ? <FastImage source={{ uri: icon }} style={styles.icon} /> : null}
          <Text
            numberOfLines={1}
            style={[
              styles.headerTitle,
              { color: isEmbedded ? '$text_color' : header.color || '$primary_color' },
            ]}
          >
            {headline}
          </Text>
          {timeBeside ? <Text style={styles.time}>{timeBeside}</Text> : null}
        </View>
      ) : null}
      {type !== 'list' && time ? (
        <Text numberOfLines={2} style={[styles.time, { marginTop: space.time }]}>
          {time}
        </Text>
      ) : null}
      {!isEmbedded && title ? (
        <Text numberOfLines={1} style={[styles.title, { marginTop: space.title }]}>
          {title}
        </Text>
      ) : null}
      {content ? (
        <Text numberOfLines={contentLines} style={[styles.content, { marginTop: space.content }]}>
          {content}
        </Text>
      ) : null}
      {audio && (
        <Audio style={{ marginTop: space.audio }} onPressControl={() => onPressControl?.()} {...audio} />
      )}
      {type === 'alert' && (
        <View style={styles.buttons}>
          {buttons.map(({ content: label, bg_color, color, type: answer }, index) => (
            <Button
              key={index}
              type="normal"
              style={[
                styles.button,
                { marginRight: index < buttons.length - 1 ? 8 : 0 },
                // A white button takes its look from the theme, unless its label has a colour of its own.
                bg_color && (bg_color !== white || color) ? { backgroundColor: bg_color } : null,
                bg_color === white && styles.outlined,
              ]}
              textStyle={{ color: color || '$text_color' }}
              onPress={() => onPress?.(item, answer || 'cancel')}
            >
              {label}
            </Button>
          ))}
        </View>
      )}
    </View>
  );
}

/**
 * Both the colour of the default button and the mark that `bg_color` is compared with. '#FFFFFF'
 * without a `color` gives a border but no background; with a `color` it gives both. '#3072F6'
 * gives a background and no border.
 */
const white = '#FFFFFF';

/** The only button of a message without answers. */
const understood: MessageButton = { content: '我知道了', bg_color: white };

/** The distance of each part from the one above it. */
const spaces = {
  alert: { time: 5, title: 7, content: 7, audio: 13 },
  list: { time: 0, title: 14, content: 10, audio: 8 },
  embed: { time: 10, title: 0, content: 10, audio: 13 },
};

/**
 * The raised panel needs both kinds of shadow settings: Android draws the shadow from `elevation`,
 * iOS from the opacity, radius and offset.
 */
const styles = CStyleSheet.create({
  panel: { paddingHorizontal: 16, paddingBottom: 16, backgroundColor: '$container_bg_color' },
  raised: {
    borderRadius: 4,
    shadowColor: '#333333',
    shadowOpacity: 0.15,
    shadowRadius: 4,
    shadowOffset: { width: 0, height: 0 },
    elevation: 20,
  },
  header: { marginTop: 14, flexDirection: 'row', alignItems: 'center' },
  icon: { width: 20, height: 20, marginRight: 8, borderRadius: 2 },
  headerTitle: { flex: 1, fontSize: '$font_size_md', fontWeight: '500', lineHeight: 20 },
  time: { color: '$text_color_sub', fontSize: '$font_size_hint' },
  title: { color: '$text_color', fontSize: '$font_size_md', fontWeight: '500' },
  content: { color: '$text_color_sub', fontSize: '$font_size_hint', lineHeight: 17 },
  buttons: { width: '100%', height: 32, marginTop: 13, flexDirection: 'row' },
  button: { flex: 1, height: 32 },
  outlined: { borderWidth: 1, borderColor: '$border_color' },
});
