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

/** A screen with scripts of its own: `loadScreen(() => import('…'), 'LabsFeaturesScreen')`. */
export const loadScreen = <Name extends string, Props extends object>(
  load: () => Promise<Record<Name, ComponentType<Props>>>,
  name: Name,
) => loadLater(load, EmptyScreen).show(name);
