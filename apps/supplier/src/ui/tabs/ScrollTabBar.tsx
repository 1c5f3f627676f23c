import { PixelRatio, StyleSheet, Text, TouchableOpacity, useWindowDimensions, View } from 'react-native';
import { textWidth } from '../chart/labels';
import { color } from '../theme/color';

interface Props {
  /** Passed in by the tab view. */
  tabs?: readonly string[];
  activeTab?: number;
  goToPage?: (page: number) => void;
}

/** Up to this number all labels have the same width. */
const mostEqualTabs = 4;

/**
 * Makes all labels fit on the screen, even with a very large font. The padding shrinks first, then the text.
 */
function fitting(tabs: readonly string[], room: number) {
  const sides = 2 * tabs.length;
  const width = textWidth(tabs.join(''), PixelRatio.getFontScale());
  const fontSize = Math.min(15, (room - 2 * sides) / width);
  return { fontSize, paddingHorizontal: Math.min(10, Math.floor((room - fontSize * width) / sides)) };
}

/** The row of labels on top of swipeable pages. */
export function ScrollTabBar({ tabs = [], activeTab, goToPage }: Props) {
  const { fontSize, paddingHorizontal } = fitting(tabs, useWindowDimensions().width);
  return (
    <View style={styles.row} accessibilityRole="tablist">
      {tabs.map((label, index) => {
        const active = index === activeTab;
        return (
          <TouchableOpacity
            key={index}
            accessibilityRole="tab"
            accessibilityState={{ selected: active }}
            style={[styles.tab, tabs.length <= mostEqualTabs ? styles.equal : { paddingHorizontal }]}
            onPress={() => goToPage?.(index)}
          >
            <View>
              <Text style={[styles.label, { fontSize }, active && styles.activeLabel]}>{label}</Text>
              <View style={[styles.line, active && styles.activeLine]} />
            </View>
          </TouchableOpacity>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'center',
    backgroundColor: color.tabBarBackgroundColor,
  },
  // Makes the row 44 points high, enough for a finger.
  tab: { paddingTop: 9, alignItems: 'center' },
  equal: { flex: 1 },
  label: {
    fontFamily: 'PingFangTC-Regular',
    lineHeight: 21,
    color: color.subPageInactiveTextColor,
  },
  activeLabel: { color: color.subPageActiveTextColor },
  line: {
    alignSelf: 'center',
    width: '70%',
    height: 14,
    borderBottomWidth: 4,
    borderBottomColor: 'transparent',
  },
  activeLine: { borderBottomColor: color.subPageActiveTextColor },
});
