/*
 * Draws two drop-down filters side by side, one for the visit's state and one for its outcome.
 * Both are the same Filter with other choices. The chosen codes come from the caller and a
 * selection is reported back to it, so the only state kept here is whether a menu is open.
 */
import { appTheme } from '@zv/app-theme';
import type { MenuBuilder } from '@zv/legacy-kit';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Arrow } from '../../ui/Arrow';
import { blocks } from '../../ui/theme/blocks';
import { type Choice, dealFilter, visitFilter } from './states';

interface FilterProps {
  menu: MenuBuilder;
  choices: Choice[];
  /**
   * The code of the current choice, not its position in the list. If no choice has this code, the
   * label stays blank and no pill is marked.
   */
  chosen: number;
  onChoose: (code: number) => void;
}

function Filter({ menu, choices, chosen, onChoose }: FilterProps) {
  // Follows the menu rather than controlling it: the menu reports its opening and closing, and
  // this flag merely sets the colours and the arrow. Each Filter has its own, so one open menu
  // doesn't highlight the other.
  const [isOpen, setOpen] = useState(false);
  const colour = isOpen ? appTheme.$global_base : appTheme.$color_text_secondary;
  // The builder returns a function that wraps the trigger. It is made anew on each render, so the
  // pills show the current choice.
  const asMenu = menu.getMenuDecorator({
    type: 'SlideMenu',
    slide: 'down',
    onOpen: () => setOpen(true),
    onClose: () => setOpen(false),
    customStyles: { option: { container: styles.options, wrapper: styles.option } },
    options: choices.map(({ code, text }) => ({
      key: code,
      // Also reports a press on the pill that is already chosen; this component doesn't filter out
      // repeats.
      onSelect: () => onChoose(code),
      children: (
        <View style={[styles.pill, code === chosen && styles.chosenPill]}>
          <Text style={[styles.pillText, code === chosen && styles.chosenText]}>{text}</Text>
        </View>
      ),
    })),
  });
  return (
    <View style={styles.filter}>
      {asMenu(
        <View style={styles.trigger}>
          <Text style={{ fontSize: 14, color: colour }}>
            {choices.find(({ code }) => code === chosen)?.text}
          </Text>
          <Arrow size={7} color={isOpen ? colour : '#AEAFB1'} direction={isOpen ? 'top' : 'bottom'} />
        </View>,
      )}
    </View>
  );
}

/**
 * Apart from menu, these names match what useVisits returns, because VisitList spreads that whole
 * object into this component. A renamed prop has to be renamed there too.
 */
interface Props {
  menu: MenuBuilder;
  visitStatus: number;
  dealStatus: number;
  chooseVisitStatus: (code: number) => void;
  chooseDealStatus: (code: number) => void;
}

/** The list's two filters: the visit's state and its outcome. */
export const VisitFilters = ({ menu, ...filters }: Props) => (
  <View style={[styles.bar, blocks.ruleBelow]}>
    <Filter
      menu={menu}
      choices={visitFilter}
      chosen={filters.visitStatus}
      onChoose={filters.chooseVisitStatus}
    />
    <Filter
      menu={menu}
      choices={dealFilter}
      chosen={filters.dealStatus}
      onChoose={filters.chooseDealStatus}
    />
  </View>
);

/**
 * The pills have a fixed width of 100 and wrap onto further rows when they don't fit. A radius of
 * 16, half their height of 32, makes the ends round. The chosen styles come last in their arrays,
 * so that their colours win.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', backgroundColor: '#FFFFFF' },
  filter: { flex: 1 },
  trigger: { height: 44, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6 },
  options: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    padding: 9,
    shadowOpacity: 0,
    backgroundColor: '#F5F6F7',
  },
  option: { paddingHorizontal: 6, borderBottomWidth: 0 },
  pill: {
    width: 100,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: '#FFFFFF',
  },
  chosenPill: { backgroundColor: appTheme.$global_base },
  pillText: { fontSize: 14, color: appTheme.$color_text_secondary },
  chosenText: { color: '#FFFFFF' },
});
