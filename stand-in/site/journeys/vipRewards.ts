import { mayClaim } from '../../loyalty/membership';
import { type Reward, rewards, toRewardCode } from '../../loyalty/rewards';
import type { Persona } from '../../personas/persona';
import { form, notice, paragraph, questions, section } from '../blocks';
import { forCustomer, type Journey, redirectTo } from '../journey';

const goodToKnow = section(
  'Good to know',
  questions({
    'Does it cost anything?': 'No. Orvo VIP is free, and rewards never show on your bill.',
    'Can I give it to someone else?': 'Yes, to anyone who lives with you. It can’t be sold.',
  }),
);

/** A reward's page, on which it can be claimed. */
function offer({
  reference,
  heading,
  subHeading,
  picture,
  label,
  about,
  claimed,
}: Reward): Journey {
  const path = `/vip/rewards/${reference}`;
  const code = toRewardCode(reference);

  function nextStep(customer: Persona) {
    if (customer.claimedRewards.has(code)) return notice(claimed);
    if (!mayClaim(customer.loyalty))
      return notice('This reward is for members of Orvo VIP.', 'bad');
    return form({ to: path, submit: label });
  }

  return {
    [path]: forCustomer(({ customer }) => ({
      title: heading,
      lead: subHeading,
      picture,
      content: [paragraph(about), nextStep(customer), goodToKnow],
    })),

    [`POST ${path}`]: forCustomer(({ customer }) => {
      if (mayClaim(customer.loyalty)) customer.claimedRewards.add(code);
      return redirectTo(path);
    }),
  };
}

export const vipRewards: Journey = Object.assign({}, ...rewards.map(offer));
