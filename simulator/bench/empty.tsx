import { createRoot } from 'react-dom/client';
import { Pressable, Text, View } from 'react-native-web';

// The smallest possible react-native-web page. The start of the app is compared with it.
createRoot(document.getElementById('root')!).render(
  <View>
    <Pressable>
      <Text>empty</Text>
    </Pressable>
  </View>,
);
