import { noop } from 'helpers/values';
import { type Ref, useImperativeHandle } from 'react';
import { View } from 'react-native';
import type { WebMessage } from './messages';
import { usePubSub } from './usePubSub';

export type PubSubHandle = { handleMessage(message: WebMessage): void };

/** Shows nothing. It needs a navigator around it, which a web view without it can do without. */
export function OrvoWebViewPubSub({ ref, testID }: { ref: Ref<PubSubHandle>; testID: string }) {
  const react = usePubSub();
  // The chat and the consent service report their own failures.
  useImperativeHandle(ref, () => ({ handleMessage: (message) => react(message).catch(noop) }));
  return <View testID={testID} />;
}
