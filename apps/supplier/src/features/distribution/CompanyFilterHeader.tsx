/*
 * Draws a bar with the current company and two mode tabs and, while the filter is open, the list
 * of companies beneath it. It holds no state: the company, the mode and whether the list is open
 * come in as props. A tap only calls back, so nothing changes until the parent passes new props.
 */
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { DropDownButton } from '../../ui/DropDownButton';
import { DropDownOption } from '../../ui/DropDownSelectList';
import { blocks } from '../../ui/theme/blocks';
import { color } from '../../ui/theme/color';
import type { DistributionCompany, VerifyType } from './api';

interface Props {
  data: DistributionCompany[];
  /**
   * Names the button and, by its `companyId`, marks the matching row of `data`.
   */
  companyInfo: DistributionCompany;
  verifyType: VerifyType;
  filterVisiable: boolean;
  /**
   * Runs on each press of the button, even while the list is open, so the parent decides whether
   * that closes it.
   */
  showFilter: () => void;
  typeChange: (type: VerifyType) => void;
  select: (company: DistributionCompany) => void;
}

/**
 * The tabs appear in this order, and `type` is the value that `typeChange` receives.
 */
const modes: { type: VerifyType; title: string }[] = [
  { type: 1, title: '待验证' },
  { type: 2, title: '验证中' },
];

/**
 * Used for the height of the bar and for the `top` of the list, so that the list begins at the
 * bar's lower edge.
 */
const filterBarHeight = 48;

/** Chooses the merchant, in a list that opens under the bar, and the mode. */
export function CompanyFilterHeader(props: Props) {
  const { data, companyInfo, verifyType, filterVisiable, showFilter, typeChange, select } = props;
  // A fragment adds no view, so the absolutely placed list is positioned against the view around
  // this component, and its `maxHeight` of 70% is measured by that view too.
  return (
    <>
      <View style={[styles.bar, blocks.ruleBelow]}>
        <DropDownButton
          title={companyInfo.companyName}
          isOpen={filterVisiable}
          style={styles.company}
          onPress={showFilter}
        />
        {modes.map(({ type, title }) => (
          <Pressable
            key={type}
            accessibilityRole="tab"
            accessibilityState={{ selected: type === verifyType }}
            style={({ pressed }) => [styles.mode, pressed && styles.pressed]}
            onPress={() => typeChange(type)}
          >
            <Text style={[blocks.title, type === verifyType && styles.current]}>{title}</Text>
          </Pressable>
        ))}
      </View>
      {filterVisiable && (
        <ScrollView style={styles.list} bounces={false}>
          {data.map(company => (
            <DropDownOption
              key={company.companyId}
              name={company.companyName}
              isChecked={company.companyId === companyInfo.companyId}
              onPress={() => select(company)}
            />
          ))}
        </ScrollView>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  // Above the layer that dims the list, so that it stays in use.
  bar: { height: filterBarHeight, flexDirection: 'row', backgroundColor: '#FFFFFF', zIndex: 2 },
  company: { flex: 2 },
  mode: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  pressed: { opacity: 0.6 },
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
});
