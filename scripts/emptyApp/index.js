import { registerRootComponent } from 'expo';
import { Text, View } from 'react-native';

/** One line of text and nothing else: what the toolkit itself costs. */
const Empty = () => (
  <View>
    <Text>Empty</Text>
  </View>
);

registerRootComponent(Empty);
