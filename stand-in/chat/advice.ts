import type { Link } from '../site/blocks';
import { links } from '../site/links';

type Advice = { text: string; link?: Link };

/**
 * The replies of the assistant and the agents. The first pattern that matches the question applies.
 */
const subjects: [RegExp, Advice][] = [
  [
    /bill|pay|charge|price|cost|refund/i,
    {
      text: 'Your bill shows every charge line by line, and when we’ll collect it. If it’s higher than usual, an offer has often ended or something was added part-way through the month.',
      link: links.bill,
    },
  ],
  [
    /password/i,
    {
      text: 'Until you change it, your WiFi password is on the label at the back of your hub. Here’s how to find it or choose a new one.',
      link: links.wifiPassword,
    },
  ],
  [
    /wi-?fi|broadband|internet|slow|hub|router/i,
    {
      text: 'Let’s start with the quickest fix. Switch your hub off at the wall, wait 30 seconds and switch it on again. It takes about three minutes to come back.',
      link: links.broadbandHelp,
    },
  ],
  [
    /\btv\b|channel|picture|remote|\bpin\b/i,
    {
      text: 'Most TV troubles go with a restart: hold the standby button on your box for ten seconds. Your recordings are safe.',
      link: links.tvHelp,
    },
  ],
  [
    /mobile|sim\b|data|roam|phone/i,
    {
      text: 'The Mobile tab shows the data you have left, and lets you roll more in from your Stashpot.',
      link: links.mobileHelp,
    },
  ],
  [
    /mov(e|ing)|address/i,
    {
      text: 'You can take everything with you. Tell us about two weeks before you move, and it’ll be ready on the day.',
      link: links.movingHome,
    },
  ],
];

export const findAdvice = (question: string) =>
  subjects.find(([words]) => words.test(question))?.[1];
