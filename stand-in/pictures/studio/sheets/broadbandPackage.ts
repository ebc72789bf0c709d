/** The names, icons and hardware of the broadband packages. */
import * as device from '../devices';
import { letter, words } from '../lettering';
import { all, at, blend, box, type Drawing, dot, ink, line, paired, ring } from '../pen';
import type { Sheet } from '../stage';
import * as thing from '../things';

type Figure = NonNullable<Sheet['figures']>[string];

/**
 * Puts pieces of text side by side, in a picture that is exactly as wide as the pieces together.
 */
function inARow(alt: string, height: number, ...pieces: ReturnType<typeof letter>[]): Figure {
  const width = Math.ceil(pieces.reduce((sum, piece) => sum + piece.width, 0));
  let left = -width / 2;
  const placed = pieces.map((piece) => {
    left += piece.width;
    return at(left - piece.width, height * 0.3, 1, piece.drawing);
  });
  return [alt, all(placed), [width, height]];
}

const wordmark = (family: string, speed = '') =>
  inARow(
    `${family} ${speed}`.trim(),
    40,
    letter(`${family} `, 39, ink.navy),
    letter(speed, 39, ink.violet),
  );

const price = (pounds: number) =>
  inARow(
    `£${pounds} a month`,
    64,
    letter(`£${pounds}`, 60, ink.night),
    letter(' a month', 28, '#4A4A4A', 'regular'),
  );

const mark = (fill: Drawing, drawing: Drawing) => all(box(0, 0, 240, 240, 0, fill), drawing);

const onShelf = (alt: string, drawing: Drawing): Figure => [
  alt,
  all(box(0, 0, 400, 250, 16, '#CFCCFF'), drawing),
  [400, 250],
];

/** The older hubs, which lie flat. */
const flatHub = (aerials: Drawing = '') =>
  all(
    aerials,
    paired(box(70, 56, 26, 12, 4, ink.night)),
    box(0, 18, 230, 72, 20, blend('slate')),
    ring(-72, 18, 13, blend('dusk'), 7),
    [10, 34, 58, 82].map((x) => dot(x, 18, 5, ink.green)),
  );

const booster = all(
  box(0, 0, 110, 160, 24, blend('slate')),
  at(0, -12, 0.34, device.waves(ink.lilac)),
  dot(0, 50, 6, ink.green),
);

export const spots = {
  fibreMarkIcon: ['Full Fibre', mark(blend('dusk'), at(0, 12, 0.86, thing.gauge))],
  lineMarkIcon: ['Orvo Broadband', mark(blend('dusk'), at(0, 10, 0.8, device.waves(ink.white)))],
  talkMarkIcon: ['Orvo Talk', mark(blend('ocean'), at(0, 0, 0.78, thing.bubbles))],
} satisfies Sheet['spots'];

export const figures = {
  fullFibre150Name: wordmark('Full Fibre', '150'),
  fullFibre500Name: wordmark('Full Fibre', '500'),
  fullFibre900Name: wordmark('Full Fibre', '900'),
  fullFibre2500Name: wordmark('Full Fibre', '2500'),
  superfast80Name: wordmark('Superfast', '80'),
  ultrafastName: wordmark('Ultrafast'),
  broadbandName: wordmark('Orvo', 'Broadband'),
  fullFibre150Price: price(28),
  fullFibre500Price: price(35),
  fullFibre900Price: price(42),
  wifiAmpleOldPrice: [
    'Usually £6',
    all(words('£6', 54, '#757575'), line('M-36 12L36-10', ink.red, 4)),
    [80, 64],
  ],

  hubNovaProduct: onShelf('A tall white hub with a ring of light', device.hub()),
  hubProduct: onShelf('A dark hub with an arched top and a band of light', device.archedHub()),
  flatHubProduct: onShelf('A flat dark hub', at(0, -18, 1.1, flatHub())),
  aerialHubProduct: onShelf(
    'A dark hub with two aerials',
    at(0, 14, 1, flatHub(paired(line('M80-10L98-92', ink.navy, 12)))),
  ),
  podProduct: onShelf('A small six-sided pod', at(0, 0, 0.9, device.pod)),
  boosterProduct: onShelf('A dark WiFi booster', booster),
} satisfies Sheet['figures'];
