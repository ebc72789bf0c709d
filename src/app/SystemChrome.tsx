import * as SplashScreen from 'expo-splash-screen';
import { type PropsWithChildren, useEffect } from 'react';
import { StatusBar } from 'react-native';

/**
 * Hides the phone's own splash screen. Makes the status bar's text dark, because our screens are
 * white.
 */
export function SystemChrome({ children }: PropsWithChildren) {
  useEffect(() => {
    // Workaround: if the customer leaves the app while it starts, the library stops waiting for the
    // end of the splash screen. On Android 12 and 13, the splash screen would then cover the app for
    // good. This call makes the library wait again. With Expo SDK 58, remove it.
    SplashScreen.setOptions({});
    SplashScreen.hide();
  }, []);

  return (
    <>
      <StatusBar barStyle="dark-content" />
      {children}
    </>
  );
}
