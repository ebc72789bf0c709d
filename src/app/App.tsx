import * as SplashScreen from 'expo-splash-screen';
import { createElement, type ReactNode, useEffect } from 'react';
import { rootChain } from './rootChain';

export function App() {
  useEffect(() => SplashScreen.hide(), []);

  return rootChain.reduceRight<ReactNode>((inside, Row) => createElement(Row, null, inside), null);
}
