import { Pod, PodText } from 'content/pod';
import { Pressable } from 'design/press';
import { codeText, Text } from 'design/text';
import { themed, useThemedStyles } from 'design/theme';
import { Divider } from 'design/tiles';
import { copyToClipboard } from 'platform/clipboard';
import { LabsHeading } from './LabsHeading';

/** Shows the id that customers quote in feedback about a trial feature. */
export function TrackingId({ trackingId }: { trackingId: string }) {
  const styles = useThemedStyles(createStyles);
  const copy = () => copyToClipboard(trackingId).catch(console.warn);

  return (
    <Pod podKey=".pod.footer" style={styles.footer} testID="tracking-id-section">
      <Divider requires_full_width />
      <LabsHeading testID="tracking-id-title" />
      <PodText component="body" type="body2" italic center testID="tracking-id-number" />
      {/* A normal press copies too, because keyboards and screen readers cannot make a long press. */}
      <Pressable role="button" onLongPress={copy} onPress={copy}>
        <Text type="body1" center isPII style={codeText} testID="tracking-id-number">
          {trackingId}
        </Text>
      </Pressable>
      <Divider requires_full_width />
    </Pod>
  );
}

const createStyles = themed(({ spacing }) => ({
  footer: { alignItems: 'center', gap: spacing.m, padding: spacing.l },
}));
