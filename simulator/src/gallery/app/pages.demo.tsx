/*
 * Shows the page frame of the supplier app and its keyboard bar, each in a box of fixed height
 * instead of a full screen. The first piece nests a NavBar and a scrolling Body in a Page, as a
 * real page would. The second holds an input whose text lives in Demo.
 */
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Body } from '../../../../apps/supplier/src/ui/page/Body';
import { KeyboardAccessoryView } from '../../../../apps/supplier/src/ui/page/KeyboardAccessoryView';
import { NavBar } from '../../../../apps/supplier/src/ui/page/NavBar';
import { Page } from '../../../../apps/supplier/src/ui/page/Page';
import { ZVTextInput } from '../../../../apps/supplier/src/ui/page/ZVTextInput';
import type { GalleryEntry } from '../entry';
import { Piece } from '../Piece';

function Demo() {
  const [text, setText] = useState('');
  return (
    <>
      <Piece name="Page" about="with the NavBar of ui/page and a Body" style={styles.screen}>
        <Page>
          <NavBar title="消息通知" />
          <Body scroll showBorder>
            <Text style={styles.text}>Body</Text>
          </Body>
        </Page>
      </Piece>
      <Piece name="KeyboardAccessoryView" about="docked on the keyboard" style={styles.screen}>
        <KeyboardAccessoryView style={styles.fill}>
          <View style={styles.entry}>
            <ZVTextInput placeholder="请输入" value={text} onChangeText={setText} />
          </View>
        </KeyboardAccessoryView>
      </Piece>
    </>
  );
}

/**
 * `screen` sets the height that `fill` takes up with flex: 1; without a bounded parent there would
 * be no space to fill.
 */
const styles = StyleSheet.create({
  screen: { height: 240, marginHorizontal: -16 },
  fill: { flex: 1 },
  text: { padding: 16 },
  entry: { padding: 16, backgroundColor: '#FFFFFF' },
});

export default {
  name: 'Page, Body, KeyboardAccessoryView',
  kit: 'app',
  Demo,
} satisfies GalleryEntry;
