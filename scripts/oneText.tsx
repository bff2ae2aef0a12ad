import { registerRootComponent } from 'expo';
import { Text } from 'react-native';

// The least app that the toolkit allows: `npm run bench` measures by it, so that its figures hold on any machine.
registerRootComponent(() => <Text>Velora</Text>);
