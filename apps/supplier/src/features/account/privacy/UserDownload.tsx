/*
 * Shows a static page: a notice on how the data is delivered, then cards that say what it covers.
 * It sends no request and keeps no state, and its one action is to go back.
 */
import type { ScreenProps } from '@zv/host';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { NavBar } from '../../../ui/headers/NavBar';
import { blocks } from '../../../ui/theme/blocks';

/**
 * Returns a fragment, so that the label and the card become direct children of the scroll content
 * and stay within its padding.
 */
const Downloadable = () => (
  <>
    <Text style={[blocks.grey, styles.label]}>可下载信息</Text>
    <View style={styles.card}>
      <Text style={styles.title}>个人资料</Text>
      <Text style={[blocks.grey, styles.facts]}>包括但不限于:用户昵称、头像、生日、手机号等</Text>
    </View>
  </>
);

/** Explains what a download of personal data contains and how it is sent. */
export const UserDownload = ({ history }: ScreenProps) => (
  <View style={blocks.page}>
    <NavBar navTitle="信息下载管理页" onLeftPress={() => history.goBack()} />
    <ScrollView contentContainerStyle={styles.content}>
      <Text style={styles.notice}>
        我们会将你的个人信息整理成txt文件，并通过邮箱发送文件下载链接。全程可能需要需要一天时间
      </Text>
      <Downloadable />
      <Downloadable />
    </ScrollView>
  </View>
);

/**
 * On iOS the background of a Text follows borderRadius only with overflow hidden, so the notice
 * needs both.
 */
const styles = StyleSheet.create({
  content: { padding: 8, paddingBottom: 24 },
  notice: {
    overflow: 'hidden',
    borderRadius: 12,
    padding: 12,
    textAlign: 'center',
    lineHeight: 20,
    color: '#8A5A1E',
    backgroundColor: '#FFEAC0',
  },
  label: { paddingHorizontal: 8, paddingTop: 16, paddingBottom: 8 },
  card: { borderRadius: 12, padding: 16, gap: 6, backgroundColor: '#FFFFFF' },
  title: { fontSize: 20, fontWeight: 'bold', color: '#333333' },
  facts: { lineHeight: 20 },
});
