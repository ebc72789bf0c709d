import { noop } from 'helpers/values';
import { type Ref, useImperativeHandle } from 'react';
import { View } from 'react-native';
import type { WebMessage } from './messages';
import { usePubSub } from './usePubSub';

export type PubSubHandle = { handleMessage(message: WebMessage): void };

/**
 * Handles a page's messages and shows nothing. It is a component of its own because it needs a
 * navigator, which some web views do not have.
 */
export function OrvoWebViewPubSub({ ref, testID }: { ref: Ref<PubSubHandle>; testID: string }) {
  const handle = usePubSub();
  // Ignore errors, because the chat and the consent service report their own.
  useImperativeHandle(ref, () => ({ handleMessage: (message) => handle(message).catch(noop) }));
  return <View testID={testID} />;
}
