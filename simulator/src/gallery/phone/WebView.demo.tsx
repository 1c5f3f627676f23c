/*
 * Loads one of two addresses in a web view and shows what comes back. The buttons choose the
 * address, the injected script posts a greeting that arrives through onMessage, and the title
 * comes separately from the navigation state.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { WebView } from 'react-native-webview';
import type { GalleryEntry } from '../entry';

/**
 * The second address holds code that adds a word to the document, instead of naming a page.
 */
const pages = {
  page: `${location.origin}/richText/12`,
  script: "javascript:document.body.append('ran')",
};

/**
 * This text runs inside the page. The web view provides window.ReactNativeWebView there only while
 * onMessage is set.
 */
const greeting = 'window.ReactNativeWebView.postMessage(document.title + " says hello")';

function Demo() {
  const [shown, setShown] = useState<keyof typeof pages>('page');
  const [title, setTitle] = useState('');
  const [message, setMessage] = useState('');
  return (
    <View style={styles.demo}>
      {Object.keys(pages).map(name => (
        <Pressable key={name} accessibilityRole="button" onPress={() => setShown(name as keyof typeof pages)}>
          <Text>{`open ${name}`}</Text>
        </Pressable>
      ))}
      <Text testID="title">{title}</Text>
      <Text testID="message">{message}</Text>
      <WebView
        style={styles.page}
        source={{ uri: pages[shown] }}
        injectedJavaScript={greeting}
        onMessage={({ nativeEvent }) => setMessage(nativeEvent.data)}
        onNavigationStateChange={state => setTitle(state.title)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  demo: { height: 420, gap: 8 },
  page: { flex: 1 },
});

export default { name: 'WebView', kit: 'phone', Demo } satisfies GalleryEntry;
