import { channelListModal } from 'config/copy/tv';
import { CmsPageVariant, selectPodByKey } from 'content/page';
import type { ContentSection } from 'core/content';
import { DynamicHeightModal } from 'design/sheets';
import { themed, useThemedStyles } from 'design/theme';
import { View } from 'react-native';
import { ScaledImage } from '../shared/ScaledImage';

type Params = { pageKey?: string; productKey?: string };

const LOGO_HEIGHT = 24;

/** Shows the logos of a product's channels. */
export function ChannelListModal({ route }: { route: { params?: Params } }) {
  const { pageKey = '', productKey = '' } = route.params ?? {};
  const styles = useThemedStyles(createStyles);
  const keyOf = (owner: string) => `${owner}.product-details.channel-list.${productKey}`;

  return (
    <CmsPageVariant cmsPageKey={pageKey} alwaysRender>
      {({ pageVariant }) => {
        const podKey = keyOf(
          selectPodByKey(pageVariant, keyOf('zuviz3')) ? 'zuviz3' : 'my-orvo-tv',
        );
        const pod = selectPodByKey(pageVariant, podKey);
        return (
          <DynamicHeightModal
            title={pod?.heading || channelListModal.titleFallback}
            isFirstScreen
            testID={`channel-list-${podKey}`}
          >
            <View style={styles.list}>
              {pod?.section?.map((channel) => (
                <Logo key={channel.key} channel={channel} />
              ))}
            </View>
          </DynamicHeightModal>
        );
      }}
    </CmsPageVariant>
  );
}

function Logo({ channel }: { channel: ContentSection }) {
  const { asset, asset_blurhash } = channel.media?.[0] ?? {};
  if (!asset?.url) return null;
  return (
    <ScaledImage
      imageUrl={asset.url}
      caption={asset.description ?? ''}
      knownSize={asset_blurhash?.imageDimensions}
      fixedHeightOverride={LOGO_HEIGHT}
    />
  );
}

const createStyles = themed(({ spacing }) => ({ list: { gap: spacing.l, padding: spacing.l } }));
