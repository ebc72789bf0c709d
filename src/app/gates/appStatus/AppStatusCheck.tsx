import { forceUpgrade, highTrafficMode, maintenanceMode } from 'config/copy/gates';
import { useGate } from 'core/changes/useGate';
import { type FallbackProps, loadLater } from 'design/navigation/loadLater';
import { ErrorLayout } from 'design/status/ErrorLayout';
import { LoadingLayout } from 'design/status/LoadingLayout';
import type { PropsWithChildren } from 'react';
import { useAppStatus } from './useAppStatus';
import { useAppStatusCheck } from './useAppStatusCheck';
import { useReduceMotion } from './useReduceMotion';

const Fallback = ({ failure, retry }: FallbackProps) =>
  failure ? <ErrorLayout error={failure} onPress={retry} hideLogout /> : <LoadingLayout />;

// Loaded only when needed, because most customers never see these screens.
const BlockingMode = loadLater(() => import('../blocking/BlockingMode'), Fallback).show(
  'BlockingMode',
);
const WaitingRoom = loadLater(() => import('../blocking/WaitingRoom'), Fallback).show(
  'WaitingRoom',
);

const blockingKeys = {
  shouldUpgrade: forceUpgrade.key,
  maintenanceMode: maintenanceMode.key,
  highTrafficMode: highTrafficMode.key,
};

/**
 * Renders the app if the operator's settings allow it. Otherwise renders the screen that explains
 * why not.
 */
export function AppStatusCheck({ children }: PropsWithChildren) {
  const { setAppStatusWithCheck } = useAppStatusCheck();
  const { allowed, isOverdue } = useAppStatus();
  const status = useGate(allowed, 'launchApp', setAppStatusWithCheck, isOverdue);
  useReduceMotion();

  if (status === 'launchApp') return children;
  if (status === 'waitingRoomMode') return <WaitingRoom navigateToApp={setAppStatusWithCheck} />;
  return <BlockingMode key={status} csKey={blockingKeys[status]} />;
}
