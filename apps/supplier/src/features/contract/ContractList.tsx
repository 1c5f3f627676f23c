/*
 * Lists the published rule documents and opens the pressed one in the web view, with its file name
 * as the title. One request supplies the rows, and its state also goes to `useListStates`, whose
 * props are spread over the list.
 */
import type { ScreenProps } from '@zv/host';
import { FlatList, Pressable, StyleSheet, Text, View } from 'react-native';
import { Arrow } from '../../ui/Arrow';
import { NavBar } from '../../ui/headers/NavBar';
import { useListStates } from '../../ui/lists/useListStates';
import { blocks } from '../../ui/theme/blocks';
import { useAnswer } from '../../ui/useAnswer';
import { fetchRules } from './api';

/** The rules that the platform has published. */
export function ContractList({ history }: ScreenProps) {
  // The empty dependency list ties the request to the opening of the screen, not to its renders.
  const rules = useAnswer(fetchRules, []);
  // `useListStates` is a hook although it is called inside the JSX, so no early return may be put
  // before it. The index in the key keeps two documents with the same `url` apart.
  return (
    <View style={blocks.page}>
      <NavBar navTitle="合同条款" onLeftPress={() => history.goBack()} />
      <FlatList
        {...useListStates(rules, { words: '暂无数据,请下拉重新加载', contentContainerStyle: styles.list })}
        data={rules.answer}
        keyExtractor={({ url }, at) => `${url} ${at}`}
        renderItem={({ item: { fileName, url } }) => (
          <Pressable
            accessibilityRole="button"
            style={({ pressed }) => [styles.rule, blocks.ruleBelow, pressed && blocks.pressed]}
            onPress={() => history.push('WebViewLite', { url, title: fileName })}
          >
            <Text style={[blocks.title, styles.name]}>{fileName}</Text>
            <Arrow direction="right" size={7} color="#AEAFB1" />
          </Pressable>
        )}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  list: { paddingVertical: 10 },
  rule: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 10,
    backgroundColor: '#FFFFFF',
  },
  name: { flex: 1, fontWeight: '600' },
});
