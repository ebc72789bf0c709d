import { mobile } from 'config/copy/mobile';
import { elements } from 'helpers/analyticsKeys';
import type { Plan } from '../shared/Plan';
import { withSimPosition } from '../shared/simPosition';

const texts = mobile.simDataDialCarousel.simDataDialCard;

const joinWords = (...words: (string | null | undefined)[]) => words.filter(Boolean).join(' ');

type Card = {
  title(sim: Plan): string;
  /** The picture or dial above the title. */
  face?: 'eSim' | 'sim' | 'restricted' | 'dial';
  /** What screen readers announce in place of the picture or dial. */
  spokenFace?(sim: Plan): string;
  element: string;
  /**
   * What a press opens: the eSIM installation, the SIM's menu or a page of the website. A page is
   * given as the keys of two buttons in the pod, which contain its URL for the UK and for
   * everywhere else.
   */
  opens: 'eSim' | 'menu' | { uk: string; elsewhere: string };
};

const named = {
  title: (sim: Plan) => sim.friendlyName || sim.phoneNumber || '',
  element: elements.simPlan,
};
const page = (key: string) => ({ uk: key, elsewhere: key });

/** The first row whose condition matches is used. */
const cards: [matches: (sim: Plan) => boolean, Card][] = [
  [
    (sim) => sim.isSeamlessPreactive,
    {
      title: (sim) => joinWords(texts.install, sim.friendlyName, texts.eSim),
      face: 'eSim',
      element: elements.installEsimPlan,
      opens: 'eSim',
    },
  ],
  [
    (sim) => sim.isPreactive,
    {
      title: ({ baseAllowance }) =>
        baseAllowance ? joinWords(texts.activate, baseAllowance, texts.sim) : texts.activateYourSim,
      face: 'sim',
      element: elements.activateSimPlan,
      opens: { uk: 'preactiveUK', elsewhere: 'preactiveROI' },
    },
  ],
  [
    (sim) => sim.isRestricted,
    {
      ...named,
      face: 'restricted',
      spokenFace: () => texts.restrictedSim,
      opens: page('restricted'),
    },
  ],
  [
    (sim) => (sim.isActive || sim.isPendingCancel) && !sim.isDataKnown,
    { ...named, face: 'dial', spokenFace: () => texts.dataUnavailable, opens: 'menu' },
  ],
  [
    (sim) => sim.isActive && sim.isUnlimited,
    {
      ...named,
      face: 'dial',
      spokenFace: (sim) => sim.totalAllowance,
      opens: page('activeUnlimited'),
    },
  ],
  [
    (sim) => sim.isActive,
    {
      ...named,
      face: 'dial',
      spokenFace: (sim) => joinWords(sim.remainingAllowance, texts.leftOf, sim.totalAllowance),
      opens: 'menu',
    },
  ],
  [(sim) => sim.isPendingCancel, { ...named, face: 'dial', opens: 'menu' }],
];

const fallbackCard: Card = { ...named, opens: 'menu' };

/** Returns what a SIM's card shows, what screen readers announce, and what a press opens. */
export function describeSim(sim: Plan, position: number, suffix: string) {
  const card = cards.find(([matches]) => matches(sim))?.[1] ?? fallbackCard;
  const title = card.title(sim);
  return {
    title,
    face: card.face,
    opens: card.opens,
    accessibilityLabel: joinWords(card.spokenFace?.(sim), title, suffix),
    analyticsElement: withSimPosition(card.element, position),
  };
}

export type SimDestination = Card['opens'];
