import { TickInCircle } from 'design/icons';
import { ErrorLayout, LoadingLayout, OfflineWarning, StatusLayout } from 'design/status';
import { noop } from 'helpers/values';

/** These fill a screen: open each by itself. */
export const ErrorPage = () => <ErrorLayout onPress={noop} />;

export const ErrorWithoutWayOn = () => <ErrorLayout hideLogout />;

export const Crash = () => (
  <ErrorLayout error={new Error('Crashed')} errorFromBoundary bodyText="" onPress={noop} />
);

export const Success = () => (
  <StatusLayout
    icon={TickInCircle}
    iconState="positive"
    title="You’re all set"
    bodyText="Your new SIM is on its way and should arrive within three working days."
    buttonText="Done"
    onPress={noop}
    hideLogout
  />
);

export const Loading = () => <LoadingLayout />;

export const Offline = () => <OfflineWarning retryFunction={noop} />;

export const OfflineWaiting = () => <OfflineWarning />;
