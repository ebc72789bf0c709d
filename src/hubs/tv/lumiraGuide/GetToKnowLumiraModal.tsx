import { CmsModal } from 'content/frames/CmsModal';
import { Pod } from 'content/pod';
import { screens } from 'helpers/analyticsKeys';
import { isTrue } from 'helpers/values';
import type { ComponentType } from 'react';
import { FAQs } from './FAQs';
import { type BlockProps, guideKey, type Variant } from './guideKey';
import { LumiraReviews } from './LumiraReviews';
import { OpeningParagraph } from './OpeningParagraph';
import { PlugPairPlay } from './PlugPairPlay';
import { RecordingsOnlyBetter } from './RecordingsOnlyBetter';
import { StartWatchingNow } from './StartWatchingNow';
import { TitleDescriptionImage } from './TitleDescriptionImage';

/** The component for each pod, by the pod's name. */
const blocks = {
  header: OpeningParagraph,
  plugPairPlay: PlugPairPlay,
  findItInAFlash: TitleDescriptionImage,
  recordingsOnlyBetter: RecordingsOnlyBetter,
  startWatchingNow: StartWatchingNow,
  reviews: LumiraReviews,
  faqs: FAQs,
} satisfies Record<string, ComponentType<BlockProps>>;

const ending = ['startWatchingNow', 'reviews', 'faqs'] as const;

const order: Record<Variant, (keyof typeof blocks)[]> = {
  preactive: ['header', 'plugPairPlay', 'findItInAFlash', 'recordingsOnlyBetter', ...ending],
  active: ['header', 'recordingsOnlyBetter', 'findItInAFlash', ...ending],
};

type Params = { activeLumiraCustomer?: boolean | string };

/** The guide to the smart TV, for customers who have it and for those who are waiting for it. */
export function GetToKnowLumiraModal({ route }: { route: { params?: Params } }) {
  const variant = isTrue(route.params?.activeLumiraCustomer) ? 'active' : 'preactive';
  return (
    <CmsModal
      cmsKey="zuviz3.homepage.gettingToKnowOrvoLumira"
      trackedScreen={screens.getToknowLumira}
      isFirstScreen
    >
      {order[variant].map((name) => {
        const Block = blocks[name];
        return (
          <Pod key={name} podKey={guideKey(name)} marginTopSize="xl">
            <Block variant={variant} />
          </Pod>
        );
      })}
    </CmsModal>
  );
}
