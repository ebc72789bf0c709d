import type { PictureName } from '../../../pictures';
import { media, pod, publish } from '../../editor';

export const introduction = media({
  'zuviz3.vipIntroWelcomeHero': 'vip',
  'zuviz3.vipIntroGiftHero': 'rewards',
  'zuviz3.vipIntroTicketsHero': 'concert',
});

const welcome = (code: number, tier: string, picture: PictureName, thanks: string) =>
  pod(`zuviz3.vipTier.${code}`, {
    heading: `Orvo VIP ${tier}`,
    sub_heading: `You’re in, and you’re ${tier}`,
    body: `${thanks} Your welcome gift is ready, and new rewards arrive every week.`,
    picture,
  });

export const silver = welcome(100, 'Silver', 'vipSilver', 'It’s lovely to have you with us.');
export const gold = welcome(200, 'Gold', 'vipGold', 'Thank you for more than three years with us.');
export const platinum = welcome(
  300,
  'Platinum',
  'vipPlatinum',
  'Thank you for more than eight years with us.',
);
export const diamond = welcome(
  400,
  'Diamond',
  'vipDiamond',
  'More than fifteen years together: thank you.',
);

export const programmeTerms = publish('terms', {
  key: 'zuviz3.vipTermsAndConditions',
  body_text: [
    '## Who can join',
    'Orvo VIP is free. You can join if you’re 18 or over, live in the UK or Ireland, and hold an Orvo account whose payments are up to date.',
    '## Your tier',
    'It follows from how long you’ve been with us without a break:',
    '- **Silver:** up to 3 years\n- **Gold:** 3 to 8 years\n- **Platinum:** 8 to 15 years\n- **Diamond:** more than 15 years',
    'You move up by yourself, on the anniversary of your first service.',
    '## Rewards',
    'Each reward has terms of its own, and some run out. You can share a reward with anyone who lives with you, but you can’t sell it or swap it for money.',
    '## Our partner',
    'Some rewards come from Stretch. When you open one, we tell Stretch your customer reference, your tier and an ID that counts your visit.',
    '## Leaving',
    'You can leave whenever you like: just tell us. Your membership also ends with your last Orvo service. What you’ve claimed stays yours.',
  ].join('\n\n'),
});
