import { PodButton } from 'content/buttons';
import { spacingScale } from 'design/theme';
import { elements } from 'helpers/analyticsKeys';
import { View } from 'react-native';
import { usePodFlows } from './usePodFlows';

type Props = { ctaKey: string; reference: string };

/** Starts the walkthrough that brings a pod online. */
export function ConnectPodButton({ ctaKey, reference }: Props) {
  const { connect } = usePodFlows();
  return (
    <View style={{ marginTop: spacingScale.m }}>
      <PodButton
        ctaKey={ctaKey}
        analyticsElement={elements.connectPod}
        onPress={() => connect(reference)}
      />
    </View>
  );
}
