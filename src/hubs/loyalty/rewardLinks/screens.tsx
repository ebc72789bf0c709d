import { isTrue } from 'helpers/values';
import type { ComponentType } from 'react';
import { DynamicVIPStretchReward } from '../partner/DynamicVIPStretchReward';
import { DeadEnd } from '../shared/DeadEnd';
import { DynamicVIPReward } from './DynamicVIPReward';
import { RewardOfGroups } from './RewardOfGroups';

type Params = Partial<
  Record<'id' | 'cat' | 'promoId' | 'modal' | 'context' | 'ref' | 'title', unknown>
>;

/** Returns the first value of a link's parameter, which may be empty or appear more than once. */
function readText(value: unknown) {
  const [text] = [value].flat();
  return (typeof text === 'string' && text) || undefined;
}

const readLink = (params: Params = {}) => ({
  id: readText(params.id),
  category: readText(params.cat),
  promoId: readText(params.promoId),
  modal: isTrue(params.modal),
  context: readText(params.context),
  reference: readText(params.ref),
  title: readText(params.title),
});

const asScreen =
  (Content: ComponentType<ReturnType<typeof readLink>>) =>
  ({ route }: { route: { params?: Params } }) => {
    const link = readLink(route.params);
    // If another link opens the same screen, the new key resets the content.
    return <Content key={JSON.stringify(link)} {...link} />;
  };

export const DynamicVIPRewardScreen = asScreen(({ id, category, promoId, modal }) => (
  <DynamicVIPReward {...{ id, category, promoId, modal }} />
));

/**
 * Used in place of `DynamicVIPRewardScreen` if the operator has turned on this screen. Also opens
 * rewards that a link identifies by group and reference.
 */
export const VipDeepLinkScreen = asScreen(
  ({ id, category, promoId, modal, context, reference, title }) => {
    if (context && reference) return <RewardOfGroups {...{ context, reference, title }} />;
    if (id) return <DynamicVIPReward {...{ id, modal }} />;
    if (category) return <DynamicVIPStretchReward {...{ category, promoId, title }} />;
    return <DeadEnd />;
  },
);
