import { PodButton } from 'content/buttons';
import { sections } from 'helpers/analyticsKeys';
import { formatStringForAdobeAnalytics } from 'helpers/formatStringForAdobeAnalytics';
import { isEmpty } from 'helpers/values';
import { PodModal } from '../PodModal';
import type { PodModalParams } from '../podModalParams';
import { type FollowLink, useFollowPodLink } from '../useFollowPodLink';
import { CmsSimpleContentGrid } from './CmsSimpleContentGrid';
import { Gallery } from './Gallery';
import { toGridTiles } from './grid';
import { ImageList } from './ImageList';

type Props = {
  route: { params?: PodModalParams };
  /** Replaces the default handler for all buttons and tiles. */
  onPress?: FollowLink;
};

/** Renders a screen of information whose content comes from a single pod. */
export function CmsSimpleContentModal({ route: { params = {} }, onPress }: Props) {
  const followLink = useFollowPodLink(params);
  const follow = onPress ?? followLink;

  return (
    <PodModal
      params={params}
      analyticsSection={sections.userAction}
      renderContent={({ getSections, getComponentChildren, getAllMedia }) => (
        <>
          {getSections().length > 1 && <ImageList sections={getSections()} />}
          {getComponentChildren().length > 0 && (
            <CmsSimpleContentGrid
              tiles={toGridTiles(getComponentChildren(), follow)}
              testID="cms-simple-grid"
            />
          )}
          <Gallery pictures={getAllMedia().filter(({ context }) => isEmpty(context))} />
        </>
      )}
      renderButtons={({ getCtas }) =>
        getCtas().map(({ key, text = '' }, index) => {
          const type = index === 0 ? 'primary' : 'secondary';
          return (
            <PodButton
              key={key}
              ctaKey={key}
              type={type}
              onPress={follow}
              analyticsElement={formatStringForAdobeAnalytics(text)}
              testID={`${type}-cta`}
            />
          );
        })
      }
    />
  );
}
