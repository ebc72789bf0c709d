import { findByKey } from 'content/page/findContent';
import type { ContentPod } from 'core/content';
import type { vipPartySelector } from 'core/loyalty';
import { fillTemplate } from 'helpers/templates';
import { isDefined } from 'helpers/values';

/** The customer's first name and tier, and how long they have been a customer. */
export type VipInfo = Partial<NonNullable<ReturnType<typeof vipPartySelector>>> & { name: string };

export const getTierName = ({ tier }: VipInfo) => tier?.name ?? 'Silver';

/** Returns the tile's text for this member, or undefined if the content is incomplete. */
export function vipContentSelector({ vipInfo, copy }: { vipInfo: VipInfo; copy: ContentPod }) {
  const years = Number(vipInfo.duration?.years ?? 0);
  const bodyKey = years > 1 ? 'zuviz3.vipTile.body2yearsPlus' : 'zuviz3.vipTile.body1year';

  const { heading, sub_heading: subHeading } = copy;
  const body = findByKey(copy.section, bodyKey)?.body_text;
  const ctaText = findByKey(copy.cta, 'zuviz3.vipTile.seeRewards')?.text;
  const icon = findByKey(copy.media, 'zuviz3.vipStarIcon')?.asset?.url ?? '';
  if (![heading, subHeading, body, ctaText].every(isDefined)) return;

  const values = { name: vipInfo.name, tier: getTierName(vipInfo), duration: years };
  const fill = (text = '') => fillTemplate(text, values);
  return {
    heading: fill(heading),
    subHeading: fill(subHeading),
    body: fill(body),
    ctaText: fill(ctaText),
    icon: fill(icon),
  };
}
