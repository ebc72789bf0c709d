import { ErrorLayout, OfflineWarning } from 'design/status';
import { useWindowSize } from 'design/theme';
import { useIsConnected } from 'platform/network/useIsConnected';
import { View } from 'react-native';

/** The height of the sheets that stay as they are while their content comes and goes. */
export const useTallSheetHeight = () => Math.round(useWindowSize().height * 0.75);

/** The error layout or the offline warning inside a sheet, whose header is the way out. */
export function SheetError({ error, retry }: { error?: unknown; retry?: () => void }) {
  const { isConnected } = useIsConnected();
  return (
    <View style={{ height: useTallSheetHeight() }}>
      {isConnected ? (
        <ErrorLayout error={error} onPress={retry} hideLogout />
      ) : (
        <OfflineWarning retryFunction={retry} />
      )}
    </View>
  );
}
