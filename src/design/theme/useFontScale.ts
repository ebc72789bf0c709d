import { useContext } from 'react';
import { useWindowDimensions } from 'react-native';
import { FontScaleContext } from './FontScaleContext';

export function useFontScale() {
  const { fontScale } = useWindowDimensions();
  return useContext(FontScaleContext) ?? fontScale;
}
