/*
 * Draws the bar with the chosen merchant and the two mode tabs and, while `filterVisiable` is set,
 * the list of merchants below it. It keeps no state: what it shows comes from the props, and each
 * press only calls back. The owner decides what changes and passes new props.
 */
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { Arrow } from '../ui/Arrow';
import { color } from '../ui/theme/color';
import type { DistributionCompany, VerifyType } from './api';

interface Props {
  /**
   * Shown in this order. The header adds no entry for all merchants, so the owner has to include
   * one.
   */
  data: DistributionCompany[];
  /**
   * Its name stands in the bar. The list marks it by `companyId`, so it needn't be the same object
   * as the one in `data`.
   */
  companyInfo: DistributionCompany;
  verifyType: VerifyType;
  filterVisiable: boolean;
  /**
   * Called by the same press whether the list is open or closed, so the owner has to toggle it.
   */
  showFilter: () => void;
  /**
   * Also called for the mode that is already chosen.
   */
  typeChange: (type: VerifyType) => void;
  /**
   * The list stays open after a choice until the owner clears `filterVisiable`.
   */
  select: (company: DistributionCompany) => void;
}

const modes: { type: VerifyType; title: string }[] = [
  { type: 1, title: '待验证' },
  { type: 2, title: '验证中' },
];

/**
 * Both the height of the bar and the top of the list, so that the list begins where the bar ends.
 */
const filterBarHeight = 48;

/** Chooses the merchant, in a list that opens under the bar, and the mode. */
export function CompanyFilterHeader(props: Props) {
  const { data, companyInfo, verifyType, filterVisiable, showFilter, typeChange, select } = props;
  return (
    <>
      <View style={styles.bar}>
        <Pressable
          accessibilityRole="button"
          accessibilityState={{ expanded: filterVisiable }}
          style={styles.company}
          onPress={showFilter}
        >
          <Text style={styles.title} numberOfLines={1}>
            {companyInfo.companyName}
          </Text>
          <Arrow size={7} color="#666666" direction={filterVisiable ? 'top' : 'bottom'} />
        </Pressable>
        {modes.map(({ type, title }) => (
          <Pressable
            key={type}
            accessibilityRole="tab"
            accessibilityState={{ selected: type === verifyType }}
            style={styles.mode}
            onPress={() => typeChange(type)}
          >
            <Text style={[styles.title, type === verifyType && styles.current]}>{title}</Text>
          </Pressable>
        ))}
      </View>
      {filterVisiable && (
        <ScrollView style={styles.list} bounces={false}>
          {data.map(company => (
            <Pressable
              key={company.companyId}
              accessibilityRole="button"
              style={styles.choice}
              onPress={() => select(company)}
            >
              <Text
                style={[styles.title, company.companyId === companyInfo.companyId && styles.current]}
                numberOfLines={1}
              >
                {company.companyName}
              </Text>
            </Pressable>
          ))}
        </ScrollView>
      )}
    </>
  );
}

const line = { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: '#E5E5E5' };

/**
 * The list is placed absolutely and takes no room: it covers the rows below and doesn't push them
 * down. A long one scrolls once it reaches 70% of its container's height.
 */
const styles = StyleSheet.create({
  // Above the layer that dims the list, so that it stays in use.
  bar: { height: filterBarHeight, flexDirection: 'row', backgroundColor: '#FFFFFF', zIndex: 2, ...line },
  company: {
    flex: 2,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: 15,
  },
  mode: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  title: { flexShrink: 1, fontSize: 15, color: '#333333' },
  current: { color: color.theme },
  list: {
    position: 'absolute',
    top: filterBarHeight,
    left: 0,
    right: 0,
    maxHeight: '70%',
    zIndex: 2,
    backgroundColor: '#FFFFFF',
  },
  choice: { height: 50, justifyContent: 'center', paddingHorizontal: 15, ...line },
});
