import * as SplashScreen from 'expo-splash-screen';
import { type ReactNode, useEffect } from 'react';
import { rootChain } from './rootChain';

export function App() {
  useEffect(() => SplashScreen.hide(), []);

  return rootChain.reduceRight<ReactNode>((children, Row) => <Row>{children}</Row>, null);
}
