import type { PlatformOSType } from 'react-native';

type Size = { width: number; height: number };
type Header = { height: number; logo: Size };

export type Place = {
  os: PlatformOSType;
  screen: Size;
  /** The safe area's current distance from the top of the screen. */
  topInset: number;
  /** The height of the system bars when the app started. */
  barsHeight: number;
};

/** Returns the logo's size and position on the splash screen and in the header. */
export function getLogoMovement({ os, screen, topInset, barsHeight }: Place, header: Header) {
  const endWidth = header.logo.width;
  const endTop = (header.height - header.logo.height) / 2;

  if (os === 'ios') {
    return {
      width: { start: Math.round(screen.width * 0.225), end: endWidth },
      top: { start: Math.round(screen.height * 0.25), end: Math.round(topInset + endTop) },
    };
  }
  if (os === 'android') {
    return {
      width: { start: 90, end: endWidth },
      top: { start: (screen.height - barsHeight) * 0.3 - 55 * 0.3, end: Math.round(endTop) },
    };
  }
  return { width: { start: 97, end: endWidth }, top: { start: 175, end: endTop } };
}
