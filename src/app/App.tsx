import { createElement, type ReactNode } from 'react';
import { rootChain } from './rootChain';

export const App = () =>
  rootChain.reduceRight<ReactNode>((inside, Row) => createElement(Row, null, inside), null);
