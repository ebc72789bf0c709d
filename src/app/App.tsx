import { buildSettings } from 'platform/buildSettings';
import { Text } from 'react-native';

export function App() {
  return <Text>{buildSettings.VANTOR_API_URL}</Text>;
}
