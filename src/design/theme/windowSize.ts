import { createContext, useContext } from 'react';
import {
  Dimensions,
  type HostInstance,
  PixelRatio,
  Platform,
  useWindowDimensions,
} from 'react-native';

/** In a wider browser window the app stands in a column, which `public/index.html` draws. */
const COLUMN_WIDTH = 480;

type Size = { width: number; height: number };

const withinColumn = ({ width, height }: Size): Size => ({
  width: Platform.OS === 'web' ? Math.min(width, COLUMN_WIDTH) : width,
  height,
});

/** The height of what stands below the app, as the consent message does. */
export const HeightTakenContext = createContext(0);

/** The room that the app has. It follows when the window changes. */
export function useWindowSize(): Size {
  const { width, height } = useWindowDimensions();
  return withinColumn({ width, height: height - useContext(HeightTakenContext) });
}

export const getScreenWidth = () => withinColumn(Dimensions.get('window')).width;
export const getScreenHeight = () => Dimensions.get('window').height;

export type Frame = Size & { left: number; top: number };

/** Tells where a view stands, counted from the app's own corner, as overlays are placed. */
export const measureInApp = (view: HostInstance | null, tell: (frame: Frame) => void) =>
  view?.measureInWindow((left, top, width, height) => {
    const margin = (Dimensions.get('window').width - getScreenWidth()) / 2;
    tell({ left: left - margin, top, width, height });
  });

/** The whole display, with the system's bars. */
export const getDisplaySize = () => withinColumn(Dimensions.get('screen'));

// The window that the sizes are designed for is 375 by 667.
const widthFactor = getScreenWidth() / 375;
const heightFactor = getScreenHeight() / 667;

const toWholePoints = (size: number) => Math.round(PixelRatio.roundToNearestPixel(size));

export const responsiveWidth = (size: number) => toWholePoints(size * widthFactor);
export const responsiveHeight = (size: number) => toWholePoints(size * heightFactor);
