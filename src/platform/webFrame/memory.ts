import { createElement, useImperativeHandle } from 'react';
import type { WebFrameComponent } from './port';
import { useLoadEvents } from './useLoadEvents';

/** The commands and the scripts that frames have received. */
export const frameCommands: string[] = [];
export const injectedScripts: string[] = [];

/** Tests simulate the phone's web view by firing events at the element "web-view". */
export const WebFrame: WebFrameComponent = (props) => {
  const { ref, ...frame } = useLoadEvents(props);
  useImperativeHandle(ref, () => ({
    goBack: () => frameCommands.push('goBack'),
    reload: () => frameCommands.push('reload'),
    stopLoading: () => frameCommands.push('stopLoading'),
    injectJavaScript: (script) => injectedScripts.push(script),
  }));
  return createElement('web-frame', { ...frame, testID: 'web-view' });
};
