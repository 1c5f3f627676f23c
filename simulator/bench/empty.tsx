import { createRoot } from 'react-dom/client';
import { Pressable, Text, View } from 'react-native-web';

// The least that a react-native-web page can be: what the app's start is measured against.
createRoot(document.getElementById('root')!).render(
  <View>
    <Pressable>
      <Text>empty</Text>
    </Pressable>
  </View>,
);
