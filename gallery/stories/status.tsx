import { ErrorLayout, LoadingLayout, OfflineWarning, SuccessLayout } from 'design/status';
import { noop } from 'helpers/values';

/** Each of these fills the screen, so open them one by one. */
export const ErrorPage = () => <ErrorLayout onPress={noop} />;

export const ErrorWithoutWayOn = () => <ErrorLayout hideLogout />;

export const Crash = () => (
  <ErrorLayout error={new Error('Crashed')} errorFromBoundary bodyText="" onPress={noop} />
);

export const Success = () => (
  <SuccessLayout
    title="You’re all set"
    bodyText="Your new SIM is on its way and should arrive within three working days."
    buttonText="Done"
    onPress={noop}
  />
);

export const Loading = () => <LoadingLayout />;

export const Offline = () => <OfflineWarning retryFunction={noop} />;

export const OfflineWaiting = () => <OfflineWarning />;
