/** Pictures that are used for many subjects. */
import { avatars } from '../avatars';
import * as device from '../devices';
import { city, lighthouse, mountains, reef, space, stadium } from '../landscapes';
import {
  all,
  at,
  blend,
  box,
  type Drawing,
  dot,
  faint,
  ink,
  ring,
  shape,
  strew,
  wash,
} from '../pen';
import { corner, type Described, lead, left, onPhone, right, spot, staged } from '../stage';
import * as thing from '../things';

/** Confetti for a portrait film. The area with the film's white caption stays free. */
const confetti = strew(70, [1200, 1450], (x, y, i) =>
  y > 330
    ? ''
    : at(
        x,
        y,
        1,
        box(0, 0, 22, 9, 4, [ink.yellow, ink.pink, ink.sky, ink.white][i % 4] ?? ''),
        i * 47,
      ),
);

/** A background with room for an avatar and two lines of text. */
const backdrop = (above: string, below: string, lines: string, ...things: Drawing[]) =>
  all(
    wash(above, below),
    [200, 330, 460, 590].map((r, i) => faint(0.2 - i * 0.04, ring(0, -130, r, lines, 3))),
    things,
  );

const stars = strew(40, [1150, 760], (x, y, i) =>
  Math.abs(x) < 400 && y > 0 ? '' : faint(0.4 + (i % 3) * 0.25, dot(x, y, 3 + (i % 3), ink.white)),
);

const set = (casing: string) => at(0, 0, 2.2, device.television(mountains, casing));

const mother = thing.person('#A8663C', '#24143F', ink.yellow, 'curls');
const father = thing.person('#F4C29B', '#6B3410', ink.sky, 'short');
const child = thing.person('#D2935F', '#24143F', ink.pink, 'long');
const family = all(at(-56, 0, 0.78, mother), at(56, 0, 0.78, father), at(0, 28, 0.54, child));

export const scenes = {
  dayBackdrop: ['A clear sky', backdrop('#D9ECFF', '#F1EAFF', ink.violet)],
  mistBackdrop: ['A grey sky', backdrop('#DEDFE8', '#F3F3F7', ink.navy)],
  nightBackdrop: ['A starry sky', backdrop('#070B3A', '#2A1FA8', ink.white, stars)],
  mountains: ['Mountains and pine trees at sunset', mountains],
  lighthouse: ['A lighthouse sweeps its beam over the sea at night', lighthouse],
  stadium: ['A football on the pitch of a floodlit stadium', stadium],
  space: ['A rocket flies towards a ringed planet', space],
  city: ['A city skyline at dusk', city],
  reef: ['Bright fish swim over a reef', reef],
  livingRoom: [
    'A television between a lamp and a plant',
    staged(
      'violet',
      at(-360, 40, 1.8, thing.lamp),
      at(0, 0, 2.2, device.television(lighthouse)),
      at(360, 100, 1.2, thing.plant),
    ),
  ],
  smartTv: [
    'A smart television in dark blue',
    staged('blue', set(ink.navy), at(340, 120, 0.9, device.remote, 14)),
  ],
  smartTvWhite: ['A smart television in white', staged('violet', set(ink.mist))],
  smartTvPink: ['A smart television in pink', staged('night', set('#F5B5CE'))],
  smartTvGreen: ['A smart television in green', staged('blue', set('#1F7A5C'))],
  smartTvBlack: ['A smart television in black', staged('berry', set('#1C1C24'))],
  streaming: [
    'A streaming box and its remote in front of a television',
    staged(
      'night',
      at(0, -30, 1.9, device.television(reef)),
      at(-190, 180, 1.1, device.streamingBox),
      right(device.remote, 14),
    ),
  ],
  cinema: [
    'Popcorn and two cinema tickets',
    staged(
      'berry',
      at(-220, 40, 1.3, thing.ticket(blend('ocean')), -20),
      at(220, 60, 1.3, thing.ticket(blend('sun')), 16),
      lead(thing.popcorn),
    ),
  ],
  sports: [
    'A football match on television',
    staged('teal', at(0, 0, 2.2, device.television(stadium))),
  ],
  broadband: [
    'A broadband hub sends out its signal',
    staged(
      'blue',
      at(0, -150, 0.95, device.waves(ink.white)),
      at(0, 70, 1.5, device.hub()),
      at(-280, 140, 1.1, device.laptop(mountains)),
      at(250, 125, 0.9, device.phoneShowing(space)),
    ),
  ],
  wpsButton: [
    'A hub and its WPS button, which shows two circling arrows',
    staged(
      'blue',
      at(-110, 10, 2, device.hub()),
      at(170, -40, 1, faint(0.3, ring(0, 0, 140, ink.white, 10))),
      at(170, -40, 1.25, thing.pairing),
    ),
  ],
  wholeHome: [
    'A house with WiFi in every room',
    staged(
      'violet',
      lead(thing.house),
      at(-290, 140, 0.8, device.pod),
      at(290, 140, 0.8, device.pod),
      at(-290, 20, 0.5, device.waves(ink.white)),
      at(290, 20, 0.5, device.waves(ink.white)),
    ),
  ],
  speed: [
    'A speed dial and a rocket',
    staged('night', at(-50, 70, 2.2, thing.gauge), at(240, -60, 1.25, thing.rocket, 38)),
  ],
  gaming: [
    'A games controller and headphones',
    staged(
      'violet',
      at(210, -70, 1.25, device.headphones, 14),
      at(-50, 60, 2.1, device.gamepad, -10),
    ),
  ],
  mobile: [
    'Two phones and a SIM card',
    staged(
      'berry',
      at(-150, 20, 1.7, device.phoneShowing(reef), -12),
      at(30, 0, 2, device.phoneShowing(mountains), 6),
      at(250, 110, 1, device.sim, 14),
    ),
  ],
  eSim: [
    'A SIM card inside a phone',
    staged('blue', lead(onPhone(device.sim)), at(120, -130, 0.6, thing.tick)),
  ],
  talk: [
    'A home phone and speech bubbles',
    staged('teal', at(-110, 10, 2, device.homePhone), at(150, -50, 1.4, thing.bubbles)),
  ],
  smartHome: [
    'A house with a camera and a video doorbell',
    staged('teal', lead(thing.house), left(device.camera), right(device.doorbell)),
  ],
  security: [
    'A shield in front of a laptop and a phone',
    staged(
      'night',
      at(-240, 110, 1.3, device.laptop(reef)),
      at(250, 100, 1.1, device.phoneShowing(city)),
      at(0, 0, 1.9, thing.shield()),
    ),
  ],
  family: ['Two parents and their child', staged('violet', at(0, 20, 2.5, family))],
  bedtime: [
    'The moon above a tablet and a clock',
    staged(
      'night',
      at(-20, -40, 1.7, thing.moon),
      at(-230, 140, 1, device.tablet(space), -8),
      right(thing.clock),
    ),
  ],
  rewards: ['A gift among confetti', staged('berry', confetti, lead(thing.gift))],
  vip: ['A golden crown among confetti', staged('night', confetti, lead(thing.crown(), -6))],
  treats: [
    'A coffee and a slice of pizza',
    staged('teal', at(-130, 10, 2, thing.coffee, -6), at(160, 20, 1.8, thing.pizza, 18)),
  ],
  concert: [
    'Headphones and a ticket',
    staged(
      'violet',
      confetti,
      at(-70, 0, 2, device.headphones, -8),
      at(190, 120, 1.3, thing.ticket(blend('sun')), -14),
    ),
  ],
  offer: [
    'A price tag and a gift',
    staged('violet', at(230, 110, 1.1, thing.gift), at(-50, 0, 2, thing.priceTag)),
  ],
  billing: [
    'A bill and a payment card',
    staged('blue', at(-60, 0, 2, thing.bill, -6), at(180, 110, 1.25, thing.card, 10)),
  ],
  delivery: [
    'A van with parcels',
    staged('violet', at(-40, 70, 2.2, thing.van), at(310, 140, 0.85, thing.parcel)),
  ],
  engineer: [
    'An engineer’s van and a calendar',
    staged('blue', at(190, -90, 1.1, thing.calendar, 8), at(-50, 80, 2.1, thing.van)),
  ],
  help: [
    'Speech bubbles and a question mark',
    staged('blue', lead(thing.bubbles), at(210, -140, 0.6, thing.question)),
  ],
  gettingStarted: [
    'A checklist with two ticks',
    staged('teal', lead(thing.checklist, -4), left(thing.parcel), right(device.hub())),
  ],
  linkAccounts: [
    'A link joins a phone and a house',
    staged(
      'violet',
      at(-260, 50, 1.5, onPhone(mother)),
      at(260, 70, 1.4, thing.house),
      at(-20, 20, 1.2, thing.chain),
    ),
  ],
  labs: [
    'A bubbling flask',
    staged('night', lead(thing.flask, 8), at(-250, 130, 0.8, thing.cog(ink.sky))),
  ],
  celebration: ['A tick among confetti', staged('blue', confetti, at(0, 0, 1.9, thing.tick))],
  roadworks: [
    'A traffic cone and two cogs',
    staged(
      'blue',
      at(170, -50, 1.3, thing.cog(ink.sky)),
      at(280, 130, 0.8, thing.cog(ink.pink)),
      at(-80, 20, 2, thing.cone),
    ),
  ],
  update: [
    'A phone with an arrow that points up',
    staged('violet', lead(onPhone(thing.arrowUp)), corner(thing.star(ink.yellow))),
  ],
} satisfies Record<string, Described>;

/** Used by stories, which need upright pictures. */
export const upright = [
  'mountains',
  'lighthouse',
  'stadium',
  'space',
  'city',
  'reef',
  'broadband',
  'wholeHome',
  'family',
  'mobile',
  'rewards',
  'cinema',
  'security',
] as const;

export const spots = {
  tvSpot: ['A television', spot(device.television(box(0, 0, 1300, 800, 0, blend('dusk'))))],
  streamingBoxSpot: ['A streaming box', spot(device.streamingBox)],
  remoteSpot: ['A remote control', spot(at(0, 0, 1, device.remote, 20))],
  hubSpot: ['A broadband hub', spot(device.hub())],
  hubOnlineSpot: ['A hub that works', spot(device.hub(), thing.tick)],
  hubTroubleSpot: ['A hub with a warning', spot(device.hub(ink.red), thing.warning)],
  podSpot: ['A WiFi pod', spot(device.pod)],
  wifiSpot: ['A WiFi signal', spot(at(0, 6, 1, device.waves(ink.blue)))],
  wifiWeakSpot: ['A weak WiFi signal', spot(device.waves(ink.white), thing.warning)],
  wifiOffSpot: ['WiFi switched off', spot(device.waves(ink.white), thing.power)],
  cableSpot: ['A network cable', spot(device.plug)],
  portsSpot: ['Traffic passing through a hub', spot(device.hub(), thing.swap)],
  phoneSpot: ['A mobile phone', spot(device.phone('', blend('dusk')))],
  devicesSpot: [
    'A laptop and a phone',
    spot(
      all(
        at(-14, -6, 0.9, device.laptop(box(0, 0, 1300, 800, 0, blend('ocean')))),
        at(76, 24, 0.55, device.phone('', blend('dusk'))),
      ),
    ),
  ],
  simSpot: ['A SIM card', spot(device.sim)],
  talkSpot: ['A home phone', spot(device.homePhone)],
  gamingSpot: ['A games controller', spot(device.gamepad)],
  speakerSpot: ['A smart speaker', spot(device.speaker)],
  cameraSpot: ['An indoor camera', spot(device.camera)],
  houseSpot: ['A house', spot(thing.house)],
  familySpot: ['A family', spot(family)],
  accountSpot: [
    'A customer',
    spot(all(dot(0, -40, 38, ink.pink), shape('M-70 74Q-66 12 0 12Q66 12 70 74Z', ink.violet))),
  ],
  billSpot: ['A bill', spot(thing.bill)],
  paymentSpot: ['A payment card', spot(thing.card)],
  paymentMissedSpot: ['A payment card with a warning', spot(thing.card, thing.warning)],
  agreementSpot: ['An agreement and a pen', spot(thing.agreement)],
  checklistSpot: ['A checklist', spot(thing.checklist)],
  messageSpot: ['A message', spot(thing.envelope)],
  unreadMessageSpot: ['An unread message', spot(thing.unreadMessage)],
  chatSpot: ['Speech bubbles', spot(thing.bubbles)],
  bellSpot: ['A bell', spot(thing.bell)],
  calendarSpot: ['A calendar', spot(thing.calendar)],
  clockSpot: ['A clock', spot(thing.clock)],
  queueSpot: ['An hourglass', spot(thing.hourglass)],
  moonSpot: ['The moon', spot(thing.moon)],
  pauseSpot: ['Paused', spot(thing.pause)],
  playSpot: ['Play', spot(thing.play)],
  parcelSpot: ['A parcel', spot(thing.parcel)],
  vanSpot: ['A van', spot(thing.van)],
  giftSpot: ['A gift', spot(thing.gift)],
  crownSpot: ['A crown', spot(thing.crown())],
  ticketSpot: ['A ticket', spot(at(0, 0, 1, thing.ticket(blend('dusk')), -16))],
  popcornSpot: ['Popcorn', spot(thing.popcorn)],
  footballSpot: ['A football', spot(thing.football)],
  offerSpot: ['A price tag', spot(thing.priceTag)],
  starSpot: ['A star', spot(thing.star(ink.orange))],
  rocketSpot: ['A rocket', spot(at(6, -10, 0.9, thing.rocket, 38))],
  speedSpot: ['A speed dial', spot(thing.gauge)],
  shieldSpot: ['A shield', spot(thing.shield())],
  threatSpot: ['A shield with a warning', spot(thing.shield('M0-42V8M0 44v1'))],
  padlockSpot: ['A padlock', spot(thing.padlock)],
  keySpot: ['A key', spot(thing.key)],
  linkSpot: ['A link', spot(thing.chain)],
  searchSpot: ['A magnifying glass', spot(thing.magnifier)],
  settingsSpot: ['A cog', spot(thing.cog(ink.violet))],
  labsSpot: ['A flask', spot(thing.flask)],
  maintenanceSpot: ['A traffic cone', spot(thing.cone)],
  trafficSpot: ['A traffic light on amber', spot(thing.trafficLight)],
  updateSpot: ['An arrow that points up', spot(thing.arrowUp)],
  addSpot: ['A plus', spot(thing.plus)],
  helpSpot: ['A question mark', spot(thing.question)],
  infoSpot: ['Information', spot(thing.information)],
  warningSpot: ['A warning', spot(thing.warning)],
  successSpot: ['A tick', spot(thing.tick)],
  bedtimeAvatar: ['The moon', avatars.bedtime],
  homeworkAvatar: ['An open book', avatars.homework],
  dinnerAvatar: ['A plate, a knife and a fork', avatars.dinner],
  quietAvatar: ['A silenced bell', avatars.quiet],
  nobodyAvatar: ['Nobody', avatars.nobody],
  foxAvatar: ['Fox', avatars.fox],
  pandaAvatar: ['Panda', avatars.panda],
  catAvatar: ['Cat', avatars.cat],
  bearAvatar: ['Bear', avatars.bear],
  owlAvatar: ['Owl', avatars.owl],
  frogAvatar: ['Frog', avatars.frog],
  rabbitAvatar: ['Rabbit', avatars.rabbit],
  lionAvatar: ['Lion', avatars.lion],
  penguinAvatar: ['Penguin', avatars.penguin],
  robotAvatar: ['Robot', avatars.robot],
} satisfies Record<string, Described>;

/**
 * Scenes that also exist as films called "<name>Film": upright for stories, or wide for articles.
 */
export const filmed = {
  stadium: 'tall',
  space: 'tall',
  lighthouse: 'tall',
  reef: 'tall',
  cinema: 'tall',
  wholeHome: 'tall',
  family: 'tall',
  rewards: 'tall',
  mountains: 'wide',
  broadband: 'wide',
  smartTv: 'banner',
  smartTvWhite: 'banner',
  smartTvPink: 'banner',
  smartTvGreen: 'banner',
  smartTvBlack: 'banner',
} as const;
