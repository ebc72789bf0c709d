import { PodButton } from 'content/buttons';
import { PodImage } from 'content/media';
import { Pod, PodText } from 'content/pod';
import { fullWidth } from 'design/buttons';
import { themed, useThemedStyles } from 'design/theme';

type Props = { podKey: string; ctaKey: string; analyticsName?: string };

/** Renders an action card whose image, text and button all come from one content pod. */
export function CmsActionCard({ podKey, ctaKey, analyticsName }: Props) {
  const styles = useThemedStyles(createStyles);
  return (
    <Pod podKey={podKey} analyticsName={analyticsName} marginTopSize="s" style={styles.card}>
      <PodImage mediaIndex={0} style={styles.picture} />
      <PodText component="heading" type="body1Medium" bold center style={styles.text} />
      <PodText component="sub_heading" type="body2" center style={styles.text} />
      <PodText component="body" type="body2" center style={styles.text} />
      <PodButton ctaKey={ctaKey} type="secondary" containerStyle={[fullWidth, styles.button]} />
    </Pod>
  );
}

const createStyles = themed(({ borders, shadows, spacing }) => ({
  card: {
    flexGrow: 1,
    padding: spacing.m,
    borderRadius: borders.borderRadius.regular,
    ...shadows.tile,
  },
  picture: { marginBottom: spacing.sm },
  text: { marginVertical: spacing.xs },
  button: { marginTop: spacing.m },
}));
