/*
 * Shows the quick tools in a grid of four columns and opens the one that is tapped. The loan
 * switch and the loan's data come in as params from the home tab, so the screen makes no request.
 * Most tools open a screen of their own, but a booking closes this one and hands a result back to
 * the home tab.
 */
import type { ScreenProps } from '@zv/host';
import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { tracking } from '../../core/usage/tracking';
import { NavBar } from '../../ui/headers/NavBar';
import { define, type MenuEntry } from '../../ui/menus/define';
import { openLoan, type SupplierLoan } from '../../ui/menus/loanRoute';
import { fitted } from '../../ui/theme/blocks';
import { color } from '../../ui/theme/color';

interface Params {
  isShowZehengLoan?: boolean;
  supplierLoan?: SupplierLoan | null;
}

/**
 * The loan's key among the tools. Its banner on the home tab goes by another word, zeliandai.
 */
const loan = 'ZelvoSupplyLoan';

/**
 * Adds this screen to the host's list of params by declaration merging. `ScreenProps<'More'>`
 * below takes the type of `params` from it.
 */
declare module '@zv/host' {
  interface ScreenParams {
    More: Params;
  }
}

/** All quick tools. The menu of the home tab shows only some of them. */
export function More({ history, params }: ScreenProps<'More'>) {
  // Keeps the params from the first render, so the tools don't change while the screen is open.
  const [{ isShowZehengLoan, supplierLoan }] = useState(params);
  // The 40 taken off for a tool's width is the grid's padding, 20 on each side: a width of 360
  // gives four tools of 80.
  const { width } = useWindowDimensions();
  // The loan stays hidden if the switch is off, and also if it wasn't known yet when the screen
  // opened.
  const tools = define.fastToolIcons.filter(({ key }) => isShowZehengLoan || key !== loan);

  function open({ key, spm }: MenuEntry) {
    if (spm) tracking.click(spm);
    // Bookings are in the order tab. The home tab, which gets this result, opens it.
    if (key === 'Booking') history.goBack({ tabIndex: 2, page: 1 });
    else if (key === loan) openLoan(history, supplierLoan);
    else history.push(key, {}, 'SupplierNew');
  }

  return (
    <View style={styles.page}>
      <NavBar navTitle="快捷工具" onLeftPress={() => history.goBack()} />
      <ScrollView>
        <Text style={styles.heading}>全部</Text>
        <View style={styles.grid}>
          {tools.map(tool => (
            <Pressable
              key={tool.key}
              accessibilityRole="button"
              style={({ pressed }) => [styles.tool, { width: (width - 40) / 4 }, pressed && styles.pressed]}
              onPress={() => open(tool)}
            >
              <tool.icon size={30} />
              <Text style={styles.name} numberOfLines={1} adjustsFontSizeToFit>
                {tool.name}
              </Text>
            </Pressable>
          ))}
        </View>
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#FFFFFF' },
  heading: { padding: 15, fontSize: 16, fontWeight: '600', color: color.fontColor },
  grid: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: 20 },
  tool: { alignItems: 'center', paddingTop: 25 },
  pressed: { opacity: 0.6 },
  name: { ...fitted(13), marginTop: 10, color: '#383838' },
});
