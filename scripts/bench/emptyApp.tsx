import { AppRegistry, Text, View } from 'react-native';

// The smallest possible React Native app. The sizes of the bundles are compared with it.
const Empty = () => (
  <View>
    <Text>empty</Text>
  </View>
);

AppRegistry.registerComponent('empty', () => Empty);
