import { PodButton } from 'content/buttons';
import type { ContentCta } from 'core/content';
import { themed, useThemedStyles } from 'design/theme';
import { SmallTile } from 'design/tiles';

type Props = {
  cmsKey: string;
  analyticsElement: string;
  fullWidthTile?: boolean;
  onPress: (cta: ContentCta) => void;
  testID: string;
};

/** Renders one kind of device, with the text and icon of a button from the content pod. */
export function ConnectMoreDevicesTile({ cmsKey, fullWidthTile, onPress, ...tile }: Props) {
  const styles = useThemedStyles(createStyles);
  return (
    <PodButton ctaKey={cmsKey}>
      {(cta) => (
        <SmallTile
          {...tile}
          text={cta.text ?? ''}
          icon={cta.media?.[0]?.asset?.url}
          gradientStyle="bbPrimaryGradient"
          noPadding
          containerStyle={fullWidthTile ? styles.whole : styles.half}
          viewStyle={styles.inside}
          onPress={() => onPress(cta)}
        />
      )}
    </PodButton>
  );
}

const createStyles = themed(({ spacing }) => ({
  whole: { width: '100%' },
  half: { width: '40%' },
  inside: { padding: spacing.s },
}));
