import { ErrorLayout, OfflineWarning } from 'design/status';
import { useWindowSize } from 'design/theme';
import { useIsConnected } from 'platform/network/useIsConnected';
import { View } from 'react-native';

/** The height of sheets that keep their size while their content loads. */
export const useTallSheetHeight = () => Math.round(useWindowSize().height * 0.75);

/**
 * Renders the error layout or the offline warning inside a sheet. The sheet's header has the close
 * button.
 */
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
