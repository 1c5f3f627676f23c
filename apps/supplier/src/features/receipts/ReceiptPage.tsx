import type { History } from '@zv/host';
import type { ReactNode } from 'react';
import { Platform, ScrollView, StyleSheet, View } from 'react-native';
import { SCMHeader } from '../../ui/headers/SCMHeader';
import { blocks } from '../../ui/theme/blocks';

interface Props {
  title: string;
  history: History;
  /** The receipt's main facts, in one white block with the title. */
  head?: ReactNode;
  /** Stays at the foot while the rest scrolls. */
  foot?: ReactNode;
  children?: ReactNode;
}

/** The page of one receipt. On Android these pages begin under the status bar. */
export const ReceiptPage = ({ title, history, head, foot, children }: Props) => (
  <View style={blocks.page}>
    <SCMHeader
      title={title}
      statusBar={Platform.OS === 'ios'}
      shadow={!head}
      roundedCornerRadius={head ? 0 : undefined}
      onPressLeft={() => history.goBack()}
    />
    <ScrollView contentContainerStyle={styles.content}>
      {head && <View style={styles.head}>{head}</View>}
      {children}
    </ScrollView>
    {foot}
  </View>
);

const styles = StyleSheet.create({
  // Fills the page, so that the loading sign stands in the middle.
  content: { flexGrow: 1, paddingBottom: 20 },
  head: {
    paddingBottom: 12,
    borderBottomLeftRadius: 12,
    borderBottomRightRadius: 12,
    backgroundColor: '#FFFFFF',
  },
});
