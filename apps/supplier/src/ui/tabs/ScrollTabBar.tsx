import { screenWidth } from '@zv/app-theme';
import { StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { color } from '../theme/color';

interface Props {
  /** Given by the tab view that this row is handed to. */
  tabs?: readonly string[];
  activeTab?: number;
  goToPage?: (page: number) => void;
}

/** With more labels than this each keeps its own width. */
const mostEqualTabs = 4;

/** The row of labels on top of swipeable pages. */
export function ScrollTabBar({ tabs = [], activeTab, goToPage }: Props) {
  return (
    <View style={styles.row} accessibilityRole="tablist">
      {tabs.map((label, index) => {
        const active = index === activeTab;
        return (
          <TouchableOpacity
            key={index}
            accessibilityRole="tab"
            accessibilityState={{ selected: active }}
            style={[styles.tab, tabs.length <= mostEqualTabs && styles.equal]}
            onPress={() => goToPage?.(index)}
          >
            <View>
              <Text style={[styles.label, active && styles.activeLabel]}>{label}</Text>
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
  // With it the row is 44 high, enough for a finger.
  // Five labels fit the narrowest phones too.
  tab: { paddingTop: 9, paddingHorizontal: screenWidth < 360 ? 6 : 10, alignItems: 'center' },
  equal: { flex: 1 },
  label: {
    fontFamily: 'PingFangTC-Regular',
    fontSize: 15,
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
