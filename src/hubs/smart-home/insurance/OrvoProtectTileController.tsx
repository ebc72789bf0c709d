import type { ContentPod } from 'core/content';
import { StylableSection } from 'design/press';
import { Shimmer } from 'design/spinners';
import { Text } from 'design/text';
import { spacingScale, themed, useThemedStyles, useWindowSize } from 'design/theme';
import { OrvoProtectTile } from 'design/tiles';
import { sections } from 'helpers/analyticsKeys';
import type { PropsWithChildren } from 'react';
import { useKOVAURLHandler } from 'webPages/actions/useKOVAURLHandler';
import {
  SMART_HOME_MANAGEMENT_ORVO_PROTECT_TILE_POD_KEY,
  SMART_HOME_PROSPECT_ORVO_PROTECT_TILE_POD_KEY,
} from '../shared/contentKeys';
import { getPictureUrl, getPress, type UrlHandler } from '../shared/readContent';
import { useRequiredPod } from '../shared/useRequiredPod';
import { SmartHomePromoCard } from './SmartHomePromoCard';

type Props = {
  isExistingCustomer: boolean;
  isLoading?: boolean;
  isProtectTileEnabled?: boolean;
  isPromoCardEnabled?: boolean;
};

/** Opens the customer's home insurance, or offers one. */
export function OrvoProtectTileController({
  isExistingCustomer,
  isLoading = false,
  isProtectTileEnabled = false,
  isPromoCardEnabled = false,
}: Props) {
  const styles = useThemedStyles(createStyles);
  const width = useWindowSize().width - 2 * spacingScale.l;
  const urlHandler = useKOVAURLHandler();
  const pod = useRequiredPod(
    isExistingCustomer
      ? SMART_HOME_MANAGEMENT_ORVO_PROTECT_TILE_POD_KEY
      : SMART_HOME_PROSPECT_ORVO_PROTECT_TILE_POD_KEY,
  );
  const content = pod && transformOrvoProtectTile(pod, urlHandler);

  // Without the tile's content, the whole section is hidden, including the offer.
  if (!content) return null;
  if (isLoading) {
    return (
      <Insurance testID="shimmer-placeholder">
        {!isExistingCustomer && <Shimmer isLoading width={width} height={22} />}
        <Shimmer isLoading width={width} height={95} />
      </Insurance>
    );
  }
  if (isExistingCustomer && isPromoCardEnabled) {
    return (
      <Insurance testID="smart-home-promo-card">
        <SmartHomePromoCard />
      </Insurance>
    );
  }
  if (!isProtectTileEnabled) return null;

  const { title, ...tile } = content;
  return (
    <Insurance>
      {!!title && (
        <Text
          type="body1Medium"
          center
          accessibilityRole="header"
          aria-level={2}
          style={styles.title}
        >
          {title}
        </Text>
      )}
      <OrvoProtectTile {...tile} />
    </Insurance>
  );
}

function Insurance(block: PropsWithChildren<{ testID?: string }>) {
  const styles = useThemedStyles(createStyles);
  return <StylableSection {...block} name={sections.orvoProtect} showGutter style={styles.block} />;
}

/** Returns undefined unless the tile has a heading, a subheading and a URL. */
function transformOrvoProtectTile(pod: ContentPod, urlHandler: UrlHandler) {
  const { heading: title, sub_heading: heading, body_text: subHeading } = pod;
  const onPress = getPress(pod, urlHandler);
  if (!heading || !subHeading || !onPress) return undefined;
  return { title, heading, subHeading, imageUrl: getPictureUrl(pod), onPress };
}

const createStyles = themed(({ colors, spacing }) => ({
  block: { gap: spacing.m },
  title: { color: colors.grey80 },
}));
