import { LoadingLayout } from 'design/status/LoadingLayout';
import type { ComponentType } from 'react';
import { FailedScreen } from './FailedScreen';
import { type FallbackProps, loadLater } from './loadLater';

function EmptyScreen({ failure, retry }: FallbackProps) {
  // Show a spinner without a background, because a sheet must not hide the screen underneath while
  // it is loading.
  if (!failure) return <LoadingLayout />;
  return <FailedScreen retry={retry} />;
}

type PropsOf<Screen> = Screen extends ComponentType<infer Props extends object> ? Props : never;

/**
 * Only checks the props of the named screen, because other screens in the same script may take
 * different ones.
 */
type Holding<Script, Name extends keyof Script> = Script &
  NoInfer<Record<Name, ComponentType<PropsOf<Script[Name]>>>>;

/** Loads a screen when it first opens: `loadScreen(() => import('…'), 'LabsFeaturesScreen')`. */
export function loadScreen<Script, Name extends keyof Script & string>(
  load: () => Promise<Holding<Script, Name>>,
  name: Name,
) {
  const { show, fetch } = loadLater<Name, PropsOf<Script[Name]>>(load, EmptyScreen);
  return Object.assign(show(name), { fetch });
}
