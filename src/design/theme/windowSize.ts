import { createContext, useContext } from 'react';
import {
  Dimensions,
  type HostInstance,
  PixelRatio,
  Platform,
  useWindowDimensions,
} from 'react-native';

/** The app's maximum width. In wider browser windows, `public/index.html` centres the app. */
const COLUMN_WIDTH = 480;

type Size = { width: number; height: number };

const withinColumn = ({ width, height }: Size): Size => ({
  width: Platform.OS === 'web' ? Math.min(width, COLUMN_WIDTH) : width,
  height,
});

/** The height of elements below the app, such as the consent message. */
export const HeightTakenContext = createContext(0);

/** Returns the size of the space that the app can use. Updates when the window size changes. */
export function useWindowSize(): Size {
  const { width, height } = useWindowDimensions();
  return withinColumn({ width, height: height - useContext(HeightTakenContext) });
}

export const getScreenWidth = () => withinColumn(Dimensions.get('window')).width;
export const getScreenHeight = () => Dimensions.get('window').height;

/** Returns whether any part of a view is in the window, given its position there. */
export const overlapsWindow = (top: number, height: number) =>
  top + height > 0 && top < getScreenHeight();

export type Frame = Size & { left: number; top: number };

/** Measures a view's position relative to the app's top left corner, for placing overlays. */
export const measureInApp = (view: HostInstance | null, onMeasured: (frame: Frame) => void) =>
  view?.measureInWindow((left, top, width, height) => {
    const margin = (Dimensions.get('window').width - getScreenWidth()) / 2;
    onMeasured({ left: left - margin, top, width, height });
  });

/** Returns the size of the whole display, including the system bars. */
export const getDisplaySize = () => withinColumn(Dimensions.get('screen'));

// The design uses a window of 375 by 667 points.
const widthFactor = getScreenWidth() / 375;
const heightFactor = getScreenHeight() / 667;

const toWholePoints = (size: number) => Math.round(PixelRatio.roundToNearestPixel(size));

export const responsiveWidth = (size: number) => toWholePoints(size * widthFactor);
export const responsiveHeight = (size: number) => toWholePoints(size * heightFactor);
