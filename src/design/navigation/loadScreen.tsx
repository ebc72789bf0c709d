import { useNavigation } from '@react-navigation/native';
import { ScreenFrame } from 'design/frames/ScreenFrame';
import { LoadingLayout } from 'design/status/LoadingLayout';
import type { ComponentType } from 'react';
import { loadLater, type MeanwhileProps } from './loadLater';

function EmptyScreen({ failure, retry }: MeanwhileProps) {
  const navigation = useNavigation();
  // A sheet shows what lies beneath it, so nothing is covered before it has failed.
  if (!failure) return <LoadingLayout />;
  // A hub is left by the tabs.
  const goBack = navigation.getState()?.type !== 'tab';
  return <ScreenFrame header={{ goBack }} isError retry={retry} />;
}

type PropsOf<Screen> = Screen extends ComponentType<infer Props extends object> ? Props : never;

/** Only the screen that is named counts: others in the same script may take other parameters. */
type Holding<Script, Name extends keyof Script> = Script &
  NoInfer<Record<Name, ComponentType<PropsOf<Script[Name]>>>>;

/** A screen with scripts of its own: `loadScreen(() => import('…'), 'LabsFeaturesScreen')`. */
export function loadScreen<Script, Name extends keyof Script & string>(
  load: () => Promise<Holding<Script, Name>>,
  name: Name,
) {
  const { show, fetch } = loadLater<Name, PropsOf<Script[Name]>>(load, EmptyScreen);
  return Object.assign(show(name), { fetch });
}
