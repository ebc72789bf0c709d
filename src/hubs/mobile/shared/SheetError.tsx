import { ErrorLayout, OfflineWarning } from 'design/status';
import { useWindowSize } from 'design/theme';
import { View } from 'react-native';

/** The height of sheets that keep their size while their content loads. */
export const useTallSheetHeight = () => Math.round(useWindowSize().height * 0.75);

type Props = { state?: 'error' | 'offline'; error?: unknown; retry?: () => void };

/**
 * Renders the error layout or the offline warning inside a sheet. The sheet's header has the close
 * button.
 */
export function SheetError({ state = 'error', error, retry }: Props) {
  return (
    <View style={{ height: useTallSheetHeight() }}>
      {state === 'offline' ? (
        <OfflineWarning retryFunction={retry} />
      ) : (
        <ErrorLayout error={error} onPress={retry} hideLogout />
      )}
    </View>
  );
}
