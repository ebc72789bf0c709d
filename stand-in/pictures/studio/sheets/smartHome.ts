/** The smart-home devices, scenes from homes that use them, and the home insurance. */
import * as device from '../devices';
import {
  all,
  at,
  blend,
  box,
  type Drawing,
  dot,
  faint,
  ink,
  line,
  oval,
  paired,
  ring,
  shape,
  wash,
} from '../pen';
import { corner, lead, left, right, type Sheet, spot, staged } from '../stage';
import * as thing from '../things';

const drop = (fill: string) => shape('M0-60Q44-4 44 22A44 44 0 0 1-44 22Q-44-4 0-60Z', fill);

const leakSensor = all(
  oval(0, 34, 92, 44, ink.lilac),
  box(0, 20, 184, 28, 0, ink.lilac),
  oval(0, 6, 92, 44, blend('pearl')),
  oval(0, 6, 30, 13, ink.sky),
  at(0, -62, 0.56, drop(blend('ocean'))),
);

const doorSensor = all(
  box(-28, 0, 84, 176, 26, blend('pearl')),
  box(48, 0, 38, 120, 16, blend('pearl')),
  dot(-28, -52, 9, ink.green),
  line('M-46 40H-10M-46 58H-10', ink.lilac, 7),
);

const outdoorCamera = all(
  box(-78, 44, 22, 96, 8, ink.white),
  line('M-70 52H-16V14', ink.mist, 16),
  at(
    8,
    -24,
    1,
    all(
      box(0, 0, 164, 84, 30, blend('pearl')),
      box(8, -42, 180, 16, 8, ink.white),
      oval(66, 4, 24, 34, ink.night),
      oval(70, 4, 11, 18, blend('ocean')),
    ),
    10,
  ),
);

const frontDoor = all(
  box(0, 0, 132, 212, 8, ink.mist),
  box(0, 6, 110, 200, 4, blend('dusk')),
  shape('M-34-44A34 34 0 0 1 34-44Z', ink.yellow),
  faint(0.2, paired(box(22, 58, 32, 64, 4, ink.white))),
  box(0, -6, 44, 9, 3, ink.yellow),
  dot(42, 12, 6, ink.yellow),
);

const cat = all(
  line('M50 84Q104 76 90 20', ink.orange, 20),
  shape('M-58 98Q-66 0 0-6Q66 0 58 98Z', blend('sun')),
  paired(shape('M14-76L54-102L56-46Z', ink.orange)),
  oval(0, -36, 60, 50, blend('sun')),
  paired(all(dot(23, -42, 7, ink.night), line('M38-24L72-30M38-16L70-10', ink.white, 3))),
  shape('M-7-28H7L0-19Z', ink.pink),
  oval(0, 62, 26, 36, ink.white),
);

const tap = all(
  line('M-70-30H10Q50-30 50 10V22', ink.mist, 34),
  box(-84, -30, 20, 66, 6, ink.lilac),
  line('M-16-50V-72M-42-76H10', ink.lilac, 14),
  at(50, 84, 0.4, drop(ink.sky)),
);

/** A phone that shows a camera's picture. */
const live = (seen: Drawing) =>
  device.phone(
    all(
      at(0, -14, 0.42, seen),
      dot(-36, -72, 4, ink.red),
      dot(-20, 68, 13, blend('mint')),
      dot(20, 68, 13, blend('ocean')),
    ),
    '#CFCCFF',
  );

const courier = thing.person('#A8663C', '#24143F', ink.orange, 'short');
const underCover = all(at(-24, 0, 1, thing.house), at(62, 46, 0.62, thing.shield()));

/** A device on the pale background of the shop. */
const onShelf = (alt: string, drawing: Drawing): [string, Drawing, [number, number]] => [
  alt,
  all(
    wash('#DAD7FF', '#B9C4FF'),
    faint(0.45, dot(0, 0, 122, ink.white), ring(0, 0, 164, ink.white, 2)),
    dot(0, 0, 122, '#B3AEF6'),
    at(0, 0, 0.86, drawing),
  ),
  [400, 300],
];

export const scenes: Sheet['scenes'] = {
  homeInHand: [
    'A phone that shows a house, between a camera and a leak sensor',
    staged('blue', lead(live(thing.house)), left(device.camera), right(leakSensor)),
  ],
  atTheDoor: [
    'A front door with a video doorbell, and a courier on the screen of a phone',
    staged(
      'violet',
      at(-170, 16, 1.9, frontDoor),
      at(0, 0, 0.5, device.doorbell),
      at(200, 30, 1.7, live(courier), 6),
      at(-40, 176, 0.55, thing.parcel),
    ),
  ],
  catOnCamera: [
    'A cat beside an indoor camera',
    staged('berry', at(0, 24, 2, cat), left(device.camera), right(thing.plant)),
  ],
  leakFound: [
    'A tap that drips onto a leak sensor, and a phone that warns of it',
    staged(
      'teal',
      at(-170, -125, 1.5, tap),
      at(-95, 150, 1.1, leakSensor),
      at(190, 30, 1.7, live(thing.warning), 6),
    ),
  ],
  watchAtNight: [
    'A house under the moon, with an outdoor camera and a door sensor',
    staged('night', corner(thing.moon), lead(thing.house), left(outdoorCamera), right(doorSensor)),
  ],
  homeInsured: ['A house behind a shield', staged('berry', at(0, 10, 2, underCover))],
};

export const spots: Sheet['spots'] = {
  indoorCameraSpot: ['An indoor camera', spot(device.camera)],
  outdoorCameraSpot: ['An outdoor camera', spot(outdoorCamera)],
  doorbellSpot: ['A video doorbell', spot(device.doorbell)],
  leakSensorSpot: ['A leak sensor', spot(leakSensor)],
  doorSensorSpot: ['A door sensor', spot(doorSensor)],
  homeInsuredSpot: ['A house behind a shield', spot(underCover)],
  smartHomeAppLogo: [
    'Orvo Smart Home',
    all(
      dot(0, 0, 120, blend('dusk')),
      line('M-58-8L0-62L58-8V56H-58Z', ink.white, 14),
      dot(0, 10, 18, ink.white),
    ),
  ],
};

export const figures: Sheet['figures'] = {
  indoorCameraProduct: onShelf('An indoor camera', device.camera),
  outdoorCameraProduct: onShelf('An outdoor camera', outdoorCamera),
  doorbellProduct: onShelf('A video doorbell', device.doorbell),
  leakSensorProduct: onShelf('A leak sensor', leakSensor),
  doorSensorProduct: onShelf('A door sensor', doorSensor),
};
