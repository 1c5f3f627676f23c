import { AppRegistry, Text, View } from 'react-native';

// The least that a React Native app can be: what the bundles' sizes are measured against.
const Empty = () => (
  <View>
    <Text>empty</Text>
  </View>
);

AppRegistry.registerComponent('empty', () => Empty);
