import { isValidElement, type ReactNode, useContext } from 'react';
import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { Badge } from '../Badge/Badge';
import { useRelease } from '../foundation/release';
import { type StyleOverrides, useStyleNew, useThemeNew } from '../foundation/styles';
import { Icon, type IconName } from '../Icon/Icon';
import { TabContext } from './context';
import { tabsStyles } from './styles';

export interface TabProps {
  title?: string;
  /** An element here replaces icon, title and badge. */
  titleSlot?: ReactNode;
  icon?: IconName;
  /** The icon's colour while the tab is not active. */
  iconColor?: string;
  iconSize?: number;
  showBadge?: boolean;
  badgeText?: string | number;
  /** What the tab's page shows; `Tabs` draws it. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
  styles?: StyleOverrides;
  /** Given by `Tabs`. */
  index?: number;
}

const widestFace: ViewStyle = { maxWidth: 128 };

/** What the bar of `Tabs` shows for one tab. */
export function Tab({
  title,
  titleSlot,
  icon,
  iconColor,
  iconSize,
  showBadge,
  badgeText = 0,
  style,
  styles: overrides,
  index,
}: TabProps) {
  const { isScroll, type, activeIndex, capsuleWidth, capsuleWidthType, badgeOffset } = useContext(TabContext);
  const { rules } = useRelease();
  const { primary_color } = useThemeNew();
  const styles = useStyleNew(tabsStyles, overrides);
  if (isValidElement(titleSlot)) return titleSlot;

  const active = index === activeIndex;
  const capsule = type === 'capsule';
  const fixedWidth = capsule && capsuleWidthType === 'block' && { width: capsuleWidth };
  const box = capsule
    ? [styles.capsuleWrapper, active && styles.capsuleActiveWrapper]
    : !isScroll && styles.defaultItemWrapper;
  return (
    <View style={[box, isScroll && (fixedWidth || widestFace), style]}>
      {icon ? (
        <Icon
          icon={icon}
          size={iconSize || 14}
          color={active ? primary_color : iconColor}
          style={styles.tabItemIcon}
        />
      ) : null}
      <Text
        numberOfLines={1}
        style={[styles.tabItemText, active && (capsule ? styles.capsuleActiveText : styles.activeText)]}
      >
        {title}
      </Text>
      {showBadge && !isScroll && rules.tabs.badgeInTab ? (
        <Badge text={badgeText} style={{ position: 'absolute', top: -8, right: badgeOffset }} />
      ) : null}
    </View>
  );
}

/** `Tabs` finds its tabs among other children by this mark. */
Tab.isTab = true;
