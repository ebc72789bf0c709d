import * as SplashScreen from 'expo-splash-screen';
import { type PropsWithChildren, useEffect } from 'react';
import { StatusBar } from 'react-native';

/** Takes over from the phone's own splash, and asks for a clock that shows on our white screens. */
export function SystemChrome({ children }: PropsWithChildren) {
  useEffect(() => SplashScreen.hide(), []);

  return (
    <>
      <StatusBar barStyle="dark-content" />
      {children}
    </>
  );
}
