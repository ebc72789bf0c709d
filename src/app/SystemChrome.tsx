import * as SplashScreen from 'expo-splash-screen';
import { type PropsWithChildren, useEffect } from 'react';
import { StatusBar } from 'react-native';

/**
 * Hides the phone's own splash screen. Makes the status bar's text dark, because our screens are
 * white.
 */
export function SystemChrome({ children }: PropsWithChildren) {
  useEffect(() => SplashScreen.hide(), []);

  return (
    <>
      <StatusBar barStyle="dark-content" />
      {children}
    </>
  );
}
