/** The set-up of a new hub, from its first light until the home is online. */
import * as device from '../devices';
import { lighthouse, mountains } from '../landscapes';
import { all, at, blend, box, type Drawing, dot, faint, ink, line, ring } from '../pen';
import type { Sheet } from '../stage';
import * as thing from '../things';
import { arrow, casing, connector, hole, mainsSocket, powerBrick } from '../wiring';

type Figure = NonNullable<Sheet['figures']>[string];

const plate = '#CFCCFF';

/** A round plate with objects on it and radio waves around it. */
const inSignal = (...things: Drawing[]) =>
  all(
    [235, 285].map((r, i) => faint(0.55 - i * 0.25, ring(0, 0, r, plate, 4))),
    dot(0, 0, 185, plate),
    things,
  );

const drawStartingHub = (hub: Drawing): Figure => [
  'A hub with an amber light, and a clock',
  inSignal(at(0, 0, 1.3, hub), at(92, 88, 0.48, thing.clock)),
  [600, 600],
];

const satellite = (x: number, y: number, scale: number, drawing: Drawing) =>
  all(dot(x, y, 68, ink.mist), at(x, y, scale, drawing));

const finder = (x: number, y: number) =>
  all(
    box(x, y, 49, 49, 9, ink.night),
    box(x, y, 35, 35, 5, ink.white),
    box(x, y, 21, 21, 3, ink.night),
  );

/** Looks like a QR code, but cannot be scanned. */
const code = all(
  Array.from({ length: 21 * 21 }, (_, index) => {
    const [column, row] = [index % 21, Math.floor(index / 21)];
    const isCorner = (column < 8 && (row < 8 || row > 12)) || (column > 12 && row < 8);
    const isDark = (index * index * 31 + row * 17) % 97 < 46;
    return !isCorner && isDark ? box(column * 7 - 70, row * 7 - 70, 7, 7, 1.5, ink.night) : '';
  }),
  finder(-49, -49),
  finder(49, -49),
  finder(-49, 49),
);

const wifiCard = all(
  faint(0.14, box(0, 12, 424, 244, 24, ink.night)),
  box(0, 0, 420, 240, 22, ink.white),
  at(-104, 0, 1.1, code),
  at(46, -62, 0.28, device.waves(ink.blue)),
  line('M22-6H74M22 50H92', ink.lilac, 9),
  line('M22 16H150', ink.navy, 12),
  Array.from({ length: 8 }, (_, i) => dot(22 + i * 21, 74, 6.5, ink.navy)),
);

const panel = (...things: Drawing[]) => all(box(0, 0, 640, 380, 28, ink.mist), things);

/** A phone with the Wi-Fi symbol at the top of its screen, enlarged by a magnifying glass. */
const joinedPhone = panel(
  at(
    -90,
    0,
    1.5,
    device.phone(
      all(at(0, 4, 0.55, thing.tick), at(33, -88, 0.07, device.waves(ink.night))),
      ink.white,
    ),
  ),
  line('M-28-126L70-70', ink.violet, 4),
  ring(-40, -133, 15, ink.violet, 4),
  dot(135, -30, 78, ink.white),
  ring(135, -30, 78, blend('dusk'), 8),
  at(135, -24, 0.5, device.waves(ink.night)),
);

export const figures = {
  devicesOnline: [
    'A laptop with a tick in a WiFi signal, among a TV, a phone and a speaker',
    inSignal(
      at(0, -112, 0.5, device.waves(ink.blue)),
      at(0, 44, 1.2, device.laptop(mountains)),
      at(104, 104, 0.48, thing.tick),
      satellite(-205, -125, 0.4, device.television(lighthouse)),
      satellite(205, -125, 0.44, device.phoneShowing(mountains)),
      satellite(-190, 150, 0.46, device.speaker),
    ),
    [600, 600],
  ],
  homeOnline: [
    'A house in a WiFi signal, among a shield, a phone, a laptop and a speaker',
    inSignal(
      at(0, 28, 1.15, thing.house),
      at(0, -122, 0.42, device.waves(ink.blue)),
      satellite(-205, -125, 0.46, thing.shield()),
      satellite(205, -125, 0.44, device.phoneShowing(mountains)),
      satellite(190, 150, 0.46, device.speaker),
      satellite(-190, 150, 0.42, device.laptop(lighthouse)),
    ),
    [600, 600],
  ],
  hubStarting: drawStartingHub(device.hub(ink.orange)),
  archedHubStarting: drawStartingHub(device.archedHub(ink.orange)),
  looseCable: [
    'A cable that has come loose from its port',
    inSignal(
      at(70, 0, 1.7, casing(110, 110, 24) + hole('broadband')),
      at(-40, 62, 1.7, connector(ink.violet), -24),
      line('M-128 100Q-170 118-186 150', ink.violet, 15),
      at(104, 104, 0.48, thing.question),
    ),
    [600, 600],
  ],
  switchedAtWall: [
    'A plug in a wall socket, and a power switch',
    inSignal(
      at(0, -20, 1.6, mainsSocket),
      at(-12, -4, 1.6, powerBrick),
      line('M-12 100V184', ink.navy, 14),
      at(104, 104, 0.48, thing.power),
    ),
    [600, 600],
  ],
  wifiCard: [
    'The WiFi card, with a code to scan beside the network’s name and password',
    panel(at(0, -4, 1.12, wifiCard, -4)),
    [640, 380],
  ],
  phoneJoining: [
    'A phone moves towards a WiFi signal',
    panel(
      at(-150, 0, 1.25, device.phoneShowing(mountains)),
      at(-16, 0, 1.5, arrow),
      dot(140, 0, 104, ink.white),
      at(140, 12, 0.8, device.waves(ink.blue)),
    ),
    [640, 380],
  ],
  phoneJoined: ['A phone with the WiFi symbol at the top of its screen', joinedPhone, [640, 380]],
} satisfies Sheet['figures'];

export const spots = {
  taskDoneIcon: ['A green tick', at(0, 0, 1.3, thing.tick)],
  taskOpenIcon: [
    'A grey tick',
    all(ring(0, 0, 110, '#9AA3BF', 12), line('M-48 2L-14 36L50-34', '#C9CEDD', 18)),
  ],
} satisfies Sheet['spots'];
