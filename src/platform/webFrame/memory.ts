import { createElement, useImperativeHandle } from 'react';
import type { WebFrameComponent } from './port';

/** What frames were told to do, and the scripts they were given. */
export const frameOrders: string[] = [];
export const injectedScripts: string[] = [];

/** Tests play the page by firing events at the element "web-view". */
export const WebFrame: WebFrameComponent = ({ ref, ...frame }) => {
  useImperativeHandle(ref, () => ({
    goBack: () => frameOrders.push('goBack'),
    reload: () => frameOrders.push('reload'),
    stopLoading: () => frameOrders.push('stopLoading'),
    injectJavaScript: (script) => injectedScripts.push(script),
  }));
  return createElement('web-frame', { ...frame, testID: 'web-view' });
};
