/*
 * Shows a grid of banks and opens the guide of the chosen one in a web view. One list drives the
 * screen: each entry gives its tile a name and a colour, and the page number from which guideOf
 * builds the address. Numbers and host come from the settings, so the grid itself needs no
 * request.
 */
import type { ScreenProps } from '@zv/host';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { settings } from '../../../core/config/environment';
import { SCMHeader } from '../../../ui/headers/SCMHeader';
import { blocks } from '../../../ui/theme/blocks';

/**
 * Read once, when the module loads, so the settings must be complete by then.
 */
const { acceptanceGuides, webHost } = settings;

/**
 * The name is also the React key and the title of the web view, so it must be unique. Its first
 * character serves as the logo: 招商银行 shows 招.
 */
const banks = [
  { name: '交通银行', colour: '#1D3A8C', page: acceptanceGuides.communications },
  { name: '中国银行', colour: '#B01C2E', page: acceptanceGuides.china },
  { name: '招商银行', colour: '#C7152B', page: acceptanceGuides.merchants },
  { name: '平安银行', colour: '#F2590D', page: acceptanceGuides.pingAn },
];

/**
 * Here page_id stands after the #, a part that browsers don't send to the server, so the page
 * itself has to read it.
 */
const guideOf = (page: number) =>
  `${webHost}/mapp/main/index?from=from_parent_docs#/circulation-rich-text-page?page_id=${page}`;

/** Links to each bank's guide for acceptance bills. */
export const AccountHelp = ({ history }: ScreenProps) => (
  <View style={blocks.page}>
    <SCMHeader title="承兑汇票操作指南" onPressLeft={() => history.goBack()} />
    <View style={styles.card}>
      <Text style={[blocks.text, styles.label]}>选择开户银行</Text>
      <View style={styles.banks}>
        {banks.map(({ name, colour, page }) => (
          <Pressable
            key={name}
            accessibilityRole="button"
            style={({ pressed }) => [styles.bank, pressed && blocks.pressed]}
            onPress={() => history.push('WebViewLite', { url: guideOf(page), title: name })}
          >
            <View style={[styles.logo, { backgroundColor: colour }]}>
              <Text style={styles.initial}>{name[0]}</Text>
            </View>
            <Text style={blocks.text}>{name}</Text>
          </Pressable>
        ))}
      </View>
    </View>
  </View>
);

const hairline = StyleSheet.hairlineWidth;

/**
 * Three cells take 99.9% of the width, which leaves room for them in one row, and a fourth wraps.
 * The grid's negative right margin makes it slightly wider than the card, which clips what sticks
 * out.
 */
const styles = StyleSheet.create({
  card: { margin: 10, borderRadius: 10, overflow: 'hidden', backgroundColor: '#FFFFFF' },
  label: { marginVertical: 15, marginLeft: 16, color: '#515254' },
  banks: { flexDirection: 'row', flexWrap: 'wrap', marginRight: -1 },
  bank: {
    width: '33.3%',
    aspectRatio: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    // Neighbouring cells share a border.
    marginRight: -hairline,
    marginBottom: -hairline,
    borderWidth: hairline,
    borderColor: '#eeeeee',
  },
  logo: { width: 40, height: 40, borderRadius: 20, alignItems: 'center', justifyContent: 'center' },
  initial: { fontSize: 20, fontWeight: '600', color: '#FFFFFF' },
});
