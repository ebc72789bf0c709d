import { PodButton } from 'content/buttons';
import { themed, useThemedStyles } from 'design/theme';
import { elements } from 'helpers/analyticsKeys';
import { View } from 'react-native';
import { usePodFlows } from './usePodFlows';

type Props = { ctaKey: string; reference: string };

/** Opens the walkthrough for connecting a Wi-Fi pod. */
export function ConnectPodButton({ ctaKey, reference }: Props) {
  const styles = useThemedStyles(createStyles);
  const { connect } = usePodFlows();
  return (
    <View style={styles.place}>
      <PodButton
        ctaKey={ctaKey}
        analyticsElement={elements.connectPod}
        onPress={() => connect(reference)}
      />
    </View>
  );
}

const createStyles = themed(({ spacing }) => ({
  // Compensates for the button's own margin, to align it with the tiles.
  place: { marginTop: spacing.s, marginHorizontal: -spacing.s },
}));
