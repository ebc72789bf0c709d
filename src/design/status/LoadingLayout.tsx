import { LoadingSpinner } from 'design/spinners/LoadingSpinner';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

export const LoadingLayout = ({ testID }: { testID?: string }) => (
  <SafeAreaView style={styles.screen} testID={testID}>
    <LoadingSpinner animating />
  </SafeAreaView>
);

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
