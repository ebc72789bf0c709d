import { useCorvane } from 'core/homeWifi/useCorvane';
import { useAppDispatch } from 'core/store';
import { clearPartyId } from 'core/store/authSlice';
import { actions as corvane } from 'core/store/corvaneSlice';
import { clearStoriesSegments } from 'core/store/uiSlice';
import { Button } from 'design/buttons';
import { describeFailure } from 'helpers/describeFailure';
import { logError } from 'helpers/logError';
import { showAlert } from 'platform/alert';
import { copyToClipboard } from 'platform/clipboard';
import { DebugPage } from '../shared/DebugPage';
import { FactList } from '../shared/FactList';
import { useDebugFacts } from './useDebugFacts';

const copy = (text: string) =>
  copyToClipboard(text).then(
    () => showAlert('Copied to clipboard', text),
    (failure) => logError('Could not copy to the clipboard', describeFailure(failure)),
  );

/** Shows data about the device, the build and the customer. A long press copies a value. */
export function DebugScreen() {
  const dispatch = useAppDispatch();
  const { isCorvaneCustomer } = useCorvane();
  const facts = useDebugFacts();

  return (
    <DebugPage title="Debug Information">
      <Button
        text="Reset Stories Viewed Data"
        onPress={() => dispatch(clearStoriesSegments())}
        testID="ResetStoriesViewedData"
      />
      <FactList facts={facts} onLongPress={copy} />
      <Button text="Reset PartyId" onPress={() => dispatch(clearPartyId())} testID="ResetPartyId" />
      {isCorvaneCustomer && (
        <Button
          text="Clear Prioritised Devices"
          onPress={() => dispatch(corvane.clearPrioritisedDevices())}
          testID="ResetPrioritisedDeviceLog"
        />
      )}
    </DebugPage>
  );
}
