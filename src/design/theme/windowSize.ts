import { Dimensions, PixelRatio } from 'react-native';

export const getScreenWidth = () => Dimensions.get('window').width;
export const getScreenHeight = () => Dimensions.get('window').height;

// The window that the sizes are designed for is 375 by 667.
const widthFactor = getScreenWidth() / 375;
const heightFactor = getScreenHeight() / 667;

const toWholePoints = (size: number) => Math.round(PixelRatio.roundToNearestPixel(size));

export const responsiveWidth = (size: number) => toWholePoints(size * widthFactor);
export const responsiveHeight = (size: number) => toWholePoints(size * heightFactor);
