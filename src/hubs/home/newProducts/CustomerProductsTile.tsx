import { CtaImage } from 'content/media';
import { isOrvoGradient, themed, useThemedStyles } from 'design/theme';
import { SmallTile } from 'design/tiles';
import { ValidAppActions } from 'webPages/actions/urlAction';
import { useKOVAURLHandler } from 'webPages/actions/useKOVAURLHandler';
import type { ProductTile } from './productTiles';

type Props = ProductTile & { testID?: string };

export function CustomerProductsTile({ ctaKey, url, gradientStyle, ...tile }: Props) {
  const styles = useThemedStyles(createStyles);
  const handleURL = useKOVAURLHandler();
  return (
    <SmallTile
      {...tile}
      gradientStyle={isOrvoGradient(gradientStyle) ? gradientStyle : undefined}
      icon={<CtaImage ctaKey={ctaKey} style={styles.icon} />}
      iconContainerStyle={styles.icon}
      noPadding
      onPress={() => handleURL({ id: ctaKey, url, type: ValidAppActions.OPEN_IN_APP })}
      viewStyle={styles.content}
    />
  );
}

const createStyles = themed(({ spacing }) => ({
  content: { paddingVertical: spacing.ml, paddingHorizontal: spacing.ssm },
  icon: { width: 42, height: 42 },
}));
