/** The TV shop: a logo for each product and channel, and pictures of programmes. */
import { avatars } from '../avatars';
import * as device from '../devices';
import { mountains, reef } from '../landscapes';
import { letter, words } from '../lettering';
import {
  all,
  at,
  blend,
  box,
  type Drawing,
  dot,
  faint,
  glow,
  ink,
  line,
  oval,
  paired,
  shape,
  strew,
  wash,
} from '../pen';
import { type Described, type Sheet, staged } from '../stage';
import * as thing from '../things';

type Figure = NonNullable<Sheet['figures']>[string];

const tile = (ground: string, mark: Drawing) =>
  all(box(0, 0, 240, 240, 24, ground), at(0, 0, 0.82, mark));

const arrow = shape('M-40-62L66 0L-40 62Z', ink.white);
const trophy = all(
  paired(line('M46-52H80Q80 2 40 8', ink.yellow, 12)),
  shape('M-54-78H54V-22Q54 36 10 42V66H42V88H-42V66H-10V42Q-54 36-54-22Z', blend('sun')),
  at(0, -26, 0.3, thing.star(ink.white)),
);

const tiles = {
  basePack: tile(blend('ocean'), device.television(mountains, ink.white)),
  cinema: tile('#8F0F2B', thing.popcorn),
  sports: tile(blend('mint'), thing.football),
  matchday: tile(blend('slate'), trophy),
  kids: tile(blend('ocean'), at(0, 0, 0.9, avatars.lion)),
  ultraHd: tile(blend('dusk'), words('4K', 150, ink.white)),
  everyRoom: tile(ink.violet, thing.house),
  skipAdverts: tile(blend('flame'), all(at(-52, 0, 0.9, arrow), at(42, 0, 0.9, arrow))),
  box: tile(blend('pearl'), at(0, 0, 1.15, device.streamingBox)),
  lumira: tile(blend('pearl'), device.television(reef, ink.navy)),
  netflix: tile(ink.night, shape('M-48-76L80 0L-48 76Z', ink.red)),
  disney: tile(
    '#0C6B8F',
    all(at(-12, 12, 4, thing.sparkle(ink.white)), at(62, -62, 1.7, thing.sparkle(ink.yellow))),
  ),
  paramount: tile(ink.blue, at(0, 0, 0.95, thing.ticket(blend('sun')))),
  discovery: tile(ink.pine, thing.magnifier),
  hayu: tile(ink.pink, thing.crown()),
};

const logo = (name: string, drawing: Drawing): Figure => [name, drawing, [240, 240]];

const widthOf = (text: string, size: number) => Math.ceil(letter(text, size, ink.night).width);

/** Returns a product's logo with its name beside it. */
function wordmark(name: string, drawing: Drawing): Figure {
  const text = widthOf(name, 54);
  const width = 110 + text;
  const mark = at(45 - width / 2, 0, 90 / 240, drawing);
  return [name, all(mark, at(55, 0, 1, words(name, 54, ink.night))), [width + 4, 90]];
}

function channel(family: string, name: string, colour: string): Figure {
  const [before, label] = [widthOf(family, 34) + 12, widthOf(name, 30) + 28];
  const drawing = all(
    at(-label / 2 - 6, 0, 1, words(family, 34, ink.night)),
    at(before / 2, 0, 1, all(box(0, 0, label, 48, 6, colour), words(name, 30, ink.white))),
  );
  return [`${family} ${name}`, drawing, [before + label, 48]];
}

export const figures = {
  basePackLogo: logo('Orvo TV', tiles.basePack),
  cinemaLogo: logo('Orvo Cinema', tiles.cinema),
  sportsLogo: logo('Orvo Sports', tiles.sports),
  matchdayLogo: logo('Matchday Extra', tiles.matchday),
  kidsLogo: logo('Orvo Kids', tiles.kids),
  ultraHdLogo: logo('Ultra HD', tiles.ultraHd),
  everyRoomLogo: logo('TV in every room', tiles.everyRoom),
  skipAdvertsLogo: logo('Ad Skipping', tiles.skipAdverts),
  boxLogo: logo('An Orvo box', tiles.box),
  lumiraLogo: logo('Orvo Lumira', tiles.lumira),
  netflixLogo: logo('Netflix', tiles.netflix),
  disneyLogo: logo('Disney+', tiles.disney),
  paramountLogo: logo('Paramount+', tiles.paramount),
  discoveryLogo: logo('discovery+', tiles.discovery),
  hayuLogo: logo('Hayu', tiles.hayu),

  cinemaWordmark: wordmark('Orvo Cinema', tiles.cinema),
  sportsWordmark: wordmark('Orvo Sports', tiles.sports),
  matchdayWordmark: wordmark('Matchday Extra', tiles.matchday),
  kidsWordmark: wordmark('Orvo Kids', tiles.kids),
  ultraHdWordmark: wordmark('Ultra HD', tiles.ultraHd),
  disneyWordmark: wordmark('Disney+', tiles.disney),

  premiereChannel: channel('Orvo Cinema', 'Premiere', '#B3122B'),
  actionChannel: channel('Orvo Cinema', 'Action', '#C1481B'),
  comedyChannel: channel('Orvo Cinema', 'Comedy', '#A3007C'),
  familyChannel: channel('Orvo Cinema', 'Family', '#00739A'),
  thrillerChannel: channel('Orvo Cinema', 'Thriller', '#102A3F'),
  classicsChannel: channel('Orvo Cinema', 'Classics', '#7A4B1E'),
  arenaChannel: channel('Orvo Sports', 'Arena', ink.blue),
  footballChannel: channel('Orvo Sports', 'Football', ink.pine),
  racingChannel: channel('Orvo Sports', 'Racing', '#C4122F'),
  tennisChannel: channel('Orvo Sports', 'Tennis', '#5B1FD1'),
  golfChannel: channel('Orvo Sports', 'Golf', '#33610D'),
  newsChannel: channel('Orvo Sports', 'News', ink.navy),
};

const below = (horizon: string, fill: string) => shape(`${horizon}V1200H-700Z`, fill);

const wheel = all(
  dot(0, 0, 62, ink.night),
  dot(0, 0, 32, blend('silver')),
  dot(0, 0, 10, ink.night),
);
const racingCar = all(
  box(-292, -92, 110, 18, 6, ink.night),
  shape('M-310-90H-280L-250-10H-300Z', ink.navy),
  dot(-6, -72, 32, ink.yellow),
  box(12, -76, 36, 16, 8, ink.night),
  shape('M-300 30V-24L-110-104H-56L-44-48H60Q220-36 350 22V40H-300Z', blend('flame')),
  line('M-170-14H110', ink.white, 12),
  box(320, 46, 120, 14, 6, ink.night),
  at(-220, 20, 1, wheel),
  at(200, 20, 1, wheel),
);

const racing = all(
  wash('#1B1470', '#7B2FF7', '#FF2E9E', '#FF8C5A'),
  glow(260, -90, 320, ink.yellow),
  dot(260, -90, 84, '#FFF1BF'),
  below('M-700-10Q-400-120-100-20T700-50', '#3A1C9E'),
  below('M-700 60H700', '#2B3290'),
  Array.from({ length: 18 }, (_, i) =>
    box(i * 80 - 680, 60, 80, 22, 0, i % 2 ? ink.white : ink.red),
  ),
  faint(0.5, line('M-700 310H-420M-300 310H-20M100 310H380M500 310H700', ink.white, 12)),
  faint(0.6, line('M-600 110H-400M-560 150H-380M-640 190H-420', ink.white, 6)),
  faint(0.4, oval(20, 226, 360, 16, ink.night)),
  at(0, 144, 1, racingCar),
);

const tennis = all(
  wash('#070B3A', '#2438FF', '#19A0FF'),
  glow(0, -120, 460, ink.sky),
  below('M-700 20H700', ink.pine),
  shape('M-300 50H300L760 520H-760Z', '#5B21A8'),
  line(
    'M-300 50H300L760 520M-300 50L-760 520M-240 50L-600 520M240 50L600 520M-440 310H440M0 90V310',
    '#FFFFFFCC',
    7,
  ),
  faint(0.45, box(0, 110, 900, 100, 0, ink.night)),
  line('M-450 60H450', ink.white, 12),
  paired(line('M450 54V170', ink.night, 16)),
  faint(0.5, line('M-420-70Q-280-220-110-190M-390-10Q-270-140-120-120', ink.white, 8)),
  dot(40, -130, 120, '#DDF54A'),
  line('M-44-214Q30-130-44-46M124-214Q50-130 124-46', ink.white, 10),
);

const golf = all(
  wash('#2A6BE0', '#19A0FF', '#CFF3FF'),
  glow(-330, -190, 260, ink.yellow),
  dot(-330, -190, 70, '#FFF6D6'),
  below('M-700 20Q-420-110-120 10T700-50', ink.pine),
  below('M-700 110Q-200-10 200 70T700 60', ink.green),
  oval(-420, 150, 150, 34, '#FFE9A8'),
  oval(70, 230, 420, 110, '#4BE3A6'),
  oval(170, 210, 46, 14, ink.night),
  line('M170 208V-230', ink.white, 10),
  shape('M174-234L350-176L174-116Z', ink.red),
  faint(0.25, oval(-70, 286, 50, 10, ink.night)),
  dot(-70, 244, 44, blend('pearl')),
);

const balloon = (fill: string) =>
  all(
    line('M-34 96L-20 142M34 96L20 142', ink.night, 4),
    box(0, 156, 52, 36, 8, '#6B3410'),
    shape('M0-130C150-130 140 20 36 100H-36C-140 20-150-130 0-130Z', fill),
    faint(0.85, shape('M0-130C56-130 52 20 13 100H-13C-52 20-56-130 0-130Z', ink.white)),
  );

const balloons = all(
  wash('#0B1150', '#5B21A8', '#E0248C', '#FF8C5A'),
  strew(40, [1200, 1400], (x, y, i) =>
    y > 120
      ? ''
      : faint(0.4 + (i % 3) * 0.25, at(x, y, 0.4 + (i % 3) * 0.3, thing.sparkle(ink.white))),
  ),
  glow(0, 260, 480, ink.yellow),
  below('M-700 290Q-350 190 0 290T700 260', '#3A1C9E'),
  below('M-700 370Q-300 290 100 370T700 340', ink.night),
  at(-330, 30, 0.75, balloon(blend('ocean'))),
  at(340, -110, 0.6, balloon(blend('mint'))),
  at(10, -50, 1.45, balloon(blend('sun'))),
);

export const scenes = {
  racing: ['A racing car at full speed at sunset', racing],
  tennis: ['A tennis ball flies over the net', tennis],
  golf: ['A golf ball on the green, close to the flag', golf],
  balloons: ['Hot-air balloons in a starry evening sky', balloons],
  cupFinal: [
    'A golden cup and a football',
    staged('night', at(0, 10, 2.3, trophy), at(270, 140, 0.9, thing.football)),
  ],
  cartoons: [
    'A cartoon lion between a panda and a fox',
    staged(
      'blue',
      at(-270, 100, 0.95, avatars.panda, -10),
      at(270, 100, 0.95, avatars.fox, 10),
      at(0, 20, 1.6, avatars.lion),
    ),
  ],
} satisfies Record<string, Described>;

export const upright = ['balloons'];
