/** The diagrams for setting up a pod. */
import * as device from '../devices';
import { mountains } from '../landscapes';
import { all, at, box, dot, faint, ink, line, ring, shape } from '../pen';
import { type Sheet, spot } from '../stage';
import * as thing from '../things';
import { arrow, diagram, halo, hubs, mainsSocket, onPlate } from '../wiring';

const outline =
  'M-18-84Q0-94 18-84L66-56Q82-46 82-28V28Q82 46 66 56L18 84Q0 94-18 84L-66 56Q-82 46-82 28V-28Q-82-46-66-56Z';
const edge = line(outline, ink.lilac, 6);
const pod = edge + device.pod;

const barcode = (width: number) =>
  all(
    Array.from({ length: width }, (_, i) =>
      box((i - width / 2 + 0.5) * 8, 0, 2 + ((i * 7) % 3) * 1.5, 34, 0, ink.night),
    ),
  );

const podBack = all(
  edge,
  shape(outline, ink.white),
  box(0, -52, 10, 22, 2, ink.lilac),
  box(-22, -18, 20, 10, 2, ink.lilac),
  box(22, -18, 20, 10, 2, ink.lilac),
  box(0, 34, 76, 36, 5, ink.mist),
  at(0, 34, 0.5, barcode(15)),
);

const serialNumber = all(
  line(
    'M-76 12L-67-12L-58 12M-73 5H-61M-34-9Q-48-16-49-6Q-49-1-41 0T-34 7Q-36 16-50 10',
    ink.pink,
    4.5,
  ),
  Array.from({ length: 8 }, (_, i) => dot(i * 13 - 16, 1, 4, ink.navy)),
);

const roof = 'M-204-56L0-186L204-56';

export const spots = {
  podRegisteredSpot: ['A pod with a tick', spot(device.pod, thing.tick)],
  podSilentSpot: [
    'A pod with a question mark',
    spot(device.pod + dot(0, 62, 7, ink.orange), thing.question),
  ],
} satisfies Sheet['spots'];

export const figures = {
  podToMains: diagram(
    'The pod plugs straight into a wall socket',
    at(122, 0, 1.3, mainsSocket),
    at(-116, 0, 1.15, pod),
    at(6, 0, 0.9, arrow),
  ),
  podHalfway: diagram(
    'A house with the hub downstairs at one end, the pod on the way, and a laptop upstairs at the far end',
    shape('M-186-66L0-184L186-66V190H-186Z', ink.white),
    line('M-186-66V190H186V-66M-186 56H-84M-8 56H186M-186-66H186M62-66V-6M62 56V130', ink.lilac, 6),
    line(roof, ink.navy, 14),
    dot(0, -116, 18, ink.yellow),
    at(-138, 144, 0.42, hubs.nova.front),
    at(134, 144, 0.42, thing.plant),
    [0, 1, 2, 3].map((i) => dot(-96 + i * 16, 108 - i * 20, 5, ink.blue)),
    halo(-6, 2, 50),
    at(-6, 2, 0.4, pod),
    [0, 1].map((i) => dot(58 + i * 18, 12 + i * 3, 5, ink.blue)),
    at(132, 26, 0.38, device.laptop(mountains)),
  ),
  podSignal: diagram(
    'The pod sends out its signal, and its light shines green',
    [140, 176, 212].map((r, i) => faint(0.4 - i * 0.13, ring(0, 0, r, ink.blue, 6))),
    at(0, 0, 1.25, pod),
    faint(0.25, dot(0, 78, 18, ink.green)),
  ),
  podLabel: onPlate(480, 240, 20)(
    'The label on the back of the pod shows the serial number under a barcode',
    at(-126, 0, 1.05, podBack),
    line('M-84 36H10', ink.pink, 4),
    box(112, 0, 212, 132, 16, ink.pink),
    box(112, 0, 204, 124, 12, ink.white),
    at(112, -22, 1, barcode(20)),
    at(112, 30, 1, serialNumber),
  ),
  podsEverywhere: diagram(
    'A house with full WiFi on both floors',
    shape('M-186-66L0-184L186-66V190H-186Z', ink.white),
    line('M-186-66V190H186V-66M-186 62H186M-186-66H186M0-66V190', ink.lilac, 6),
    line(roof, ink.navy, 14),
    at(0, -116, 0.36, thing.tick),
    at(-94, 140, 0.46, hubs.nova.front),
    at(94, 0, 0.46, pod),
    at(-94, 4, 0.5, device.waves(ink.green)),
    at(94, 132, 0.5, device.waves(ink.green)),
  ),
} satisfies Sheet['figures'];
