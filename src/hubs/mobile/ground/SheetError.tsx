import { ErrorLayout } from 'design/status';
import { useWindowSize } from 'design/theme';
import { View } from 'react-native';

/** The height of the sheets that stay as they are while their content comes and goes. */
export const useTallSheetHeight = () => Math.round(useWindowSize().height * 0.75);

/** The error layout inside a sheet, whose header is the way out. */
export function SheetError({ error, retry }: { error?: unknown; retry?: () => void }) {
  return (
    <View style={{ height: useTallSheetHeight() }}>
      <ErrorLayout error={error} onPress={retry} hideLogout />
    </View>
  );
}
