import { unescape as decode } from 'node:querystring';
import type { PictureName } from '../pictures';
import { type Link, rows, section } from './blocks';
import type { Step } from './journey';
import { links } from './links';

type Subject = { picture: PictureName; lead: string; nearby: Link[] };

/** The first pattern that matches the path applies. */
const subjects: [RegExp, Subject][] = [
  [
    /bill|pay|agreement|contract/,
    { picture: 'billing', lead: 'What you pay, when you pay it and how.', nearby: [links.bill] },
  ],
  [
    /order|track|deliver/,
    { picture: 'delivery', lead: 'We’ll text you on the day with a one-hour slot.', nearby: [] },
  ],
  [
    /mobile|sim|stashpot/,
    {
      picture: 'mobile',
      lead: 'Your plan, your SIM and your spare data.',
      nearby: [links.mobileHelp],
    },
  ],
  [
    /broadband|wi-?fi|fibre/,
    {
      picture: 'broadband',
      lead: 'Fast, steady WiFi for every room.',
      nearby: [links.broadbandHelp, links.serviceStatus],
    },
  ],
  [/talk/, { picture: 'talk', lead: 'Clear calls, and nuisance callers kept out.', nearby: [] }],
  [
    /protect|smart-home|secur/,
    { picture: 'smartHome', lead: 'Keep an eye on home, wherever you are.', nearby: [] },
  ],
  [
    /vip|reward|event/,
    { picture: 'rewards', lead: 'Our thank-you for being with Orvo.', nearby: [] },
  ],
  [
    /tv|watch|lumira|tallis|brio/,
    {
      picture: 'livingRoom',
      lead: 'Drama, films and live sport, all in one place.',
      nearby: [links.tvHelp],
    },
  ],
  [
    /shop|deal|offer/,
    { picture: 'offer', lead: 'Our best prices go to customers first.', nearby: [] },
  ],
];

const otherwise: Subject = {
  picture: 'family',
  lead: 'Everything Orvo, in one place.',
  nearby: [],
};

/** Turns a path into a title: "/myaccount/change-plan" becomes "Change plan". */
function nameOf(path: string) {
  const words = decode(path.split('/').findLast(Boolean) ?? 'welcome');
  const name = words.replace(/[^\p{L}\p{N}]+/gu, ' ').trim();
  const sentence = name.replace(/\b(tv|sim|vip|pin)\b/g, (short) => short.toUpperCase());
  return sentence.charAt(0).toUpperCase() + sentence.slice(1);
}

/** The default page, for addresses that no journey covers. */
export const anyOtherPage: Step = ({ url: { pathname } }) => {
  const { nearby, ...subject } = subjects.find(([words]) => words.test(pathname))?.[1] ?? otherwise;
  return {
    title: nameOf(pathname),
    ...subject,
    content: section('Where next?', rows([...nearby, links.help, links.call])),
  };
};
