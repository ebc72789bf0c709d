/** Sockets, plugs and cables. Each cable has the colour of its port on the hub. */
import { archedHub, hub } from './devices';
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
  paired,
  ring,
  shape,
} from './pen';
import type { Described } from './stage';

export type Point = [x: number, y: number];

type Figure = [...Described, size: [number, number]];

export const onPlate =
  (w: number, h: number, round: number) =>
  (alt: string, ...things: (Drawing | Drawing[])[]): Figure => [
    alt,
    all(box(0, 0, w, h, round, ink.mist), ...things),
    [w, h],
  ];

export const diagram = onPlate(480, 460, 20);

const sign = (path: string) => line(path, ink.navy, 3.5);

/** The ports on the back of the hub, from top to bottom. Each has a symbol beside it. */
export const ports = {
  broadband: { y: -124, colour: ink.violet, sign: sign('M-15 0Q-7-18 0 0T15 0') },
  fibre: {
    y: -62,
    colour: ink.sky,
    sign: ring(0, 0, 13, ink.navy, 3) + line('M-13 0H13M0-13Q-11 0 0 13Q11 0 0-13', ink.navy, 2.5),
  },
  ethernet: { y: 0, colour: '#F5B800', sign: sign('M-11-10H11V5H-11ZM-16 11H16') },
  phone: {
    y: 62,
    colour: ink.green,
    sign: shape('M-9-14L-3-6L-7-2Q-4 5 2 7L6 3L14 9Q10 17 2 13Q-10 8-13-2Q-17-10-9-14Z', ink.navy),
  },
  power: { y: 124, colour: ink.navy, sign: shape('M4-16L-10 3H-1L-4 16L10-4H1Z', ink.navy) },
};

export type Port = keyof typeof ports;

/** A white case, whose edge is visible on a pale wall. */
export const casing = (w: number, h: number, round: number) =>
  all(
    faint(0.1, box(4, 8, w + 4, h + 4, round + 2, ink.night)),
    box(0, 0, w + 6, h + 6, round + 3, ink.lilac),
    box(0, 0, w, h, round, ink.white),
  );

const jack = (x: number, y: number, w = 30) =>
  box(x, y - 2, w, 19, 3, ink.night) + box(x, y + 9, 13, 7, 2, ink.night);

export const hole = (port: Port) =>
  port === 'power'
    ? all(dot(0, 0, 20, ink.navy), dot(0, 0, 12, ink.lilac), dot(0, 0, 4, ink.night))
    : box(0, 0, 48, 42, 9, ports[port].colour) + jack(0, 0);

/** Highlights a point in a diagram. */
export const halo = (x: number, y: number, r = 36) =>
  faint(0.14, dot(x, y, r, ink.pink)) + ring(x, y, r, ink.pink, 4);

/** The horizontal position of the ports, relative to the middle of the hub. */
export const PORT_COLUMN = -26;

/** Both models of the hub: the front, the distance of the light below the middle, and the back. */
export const hubs = {
  nova: {
    front: box(0, 0, 145, 189, 38, ink.lilac) + hub(),
    light: 2,
    back: casing(166, 336, 42),
  },
  arched: {
    front: archedHub(),
    light: 66,
    back: all(
      shape('M-92-104A92 92 0 0 1 92-104V142Q92 174 60 174H-60Q-92 174-92 142Z', blend('slate')),
      box(0, 0, 152, 312, 44, ink.white),
    ),
  },
};

export type Hub = (typeof hubs)[keyof typeof hubs];

/** The back of the hub. All ports except `inUse` are faded. */
export const hubBack = ({ back }: Hub, inUse: Port) =>
  all(
    box(0, 176, 130, 16, 8, ink.lilac),
    back,
    (Object.keys(ports) as Port[]).map((port) => {
      const { y, sign } = ports[port];
      const row = at(PORT_COLUMN, y, 1, hole(port)) + at(44, y, 1, sign);
      return port === inUse ? halo(PORT_COLUMN, y) + row : faint(0.3, row);
    }),
  );

/** A plug that points to the right. Its tip is at (0, 0). */
export const connector = (colour: string) =>
  all(
    box(-10, 0, 22, 18, 3, ink.lilac),
    line('M-8-4h6M-8 0h6M-8 4h6', ink.orange, 2),
    box(-34, 0, 34, 26, 7, colour),
    box(-56, 0, 16, 16, 4, colour),
  );

/** The front view of a plug in its socket. */
export const seated = ([x, y]: Point, colour: string) =>
  box(x, y, 36, 32, 8, colour) + faint(0.35, box(x, y - 6, 22, 6, 3, ink.white));

export const wire = (path: string, colour: string) =>
  line(path, ink.white, 15) + line(path, colour, 9);

export const arrow = line('M-20 0H18M5-13L18 0L5 13', ink.pink, 7);

/** The position of the broadband and phone ports on each kind of socket, relative to its middle. */
export const socketPorts = {
  one: { broadband: [0, 12] },
  vertical: { broadband: [0, -26], phone: [0, 30] },
  horizontal: { broadband: [-25, 22], phone: [25, 22] },
} satisfies Record<string, Partial<Record<Port, Point>>>;

export type Socket = keyof typeof socketPorts;

export const wallSocket = (kind: Socket) =>
  all(
    casing(136, 136, 14),
    paired(dot(52, -2, 5, ink.lilac)),
    Object.values(socketPorts[kind]).map(([x, y]) => box(x, y, 44, 38, 7, ink.mist) + jack(x, y)),
  );

export const mainsSocket = all(
  casing(136, 136, 14),
  box(44, -38, 20, 32, 5, ink.lilac),
  box(44, -48, 14, 6, 2, ink.red),
  box(-8, -12, 10, 22, 2, ink.night),
  box(-30, 24, 20, 10, 2, ink.night),
  box(14, 24, 20, 10, 2, ink.night),
);

export const powerBrick = all(
  box(0, 48, 18, 18, 4, ink.navy),
  box(0, 0, 74, 88, 16, blend('slate')),
  shape('M5-20L-13 4H-1L-5 20L13-5H1Z', ink.yellow),
);

/** The broadband port is at (-22, 6), and the phone port at (22, 6). */
export const microfilter = all(
  casing(96, 66, 14),
  box(-22, 6, 38, 34, 7, ink.violet),
  jack(-22, 6, 24),
  box(22, 6, 38, 34, 7, ink.green),
  jack(22, 6, 24),
  line('M-16-22H16', ink.lilac, 4),
);

/** The optical network terminal. Its port is at (28, 48). */
export const fibreBox = all(
  line('M-34 70V104Q-34 122-52 122H-110', ink.lilac, 6),
  box(-34, 80, 16, 20, 4, ink.green),
  casing(128, 146, 24),
  [-44, -20, 4].map((y) => dot(-34, y, 6, ink.green) + line(`M-14 ${y}H38`, ink.lilac, 5)),
  box(28, 48, 44, 36, 8, ink.sky),
  jack(28, 48),
);

/** A coiled cable, as it comes in the box. */
export const coil = (colour: string, farEnd: Drawing = at(-128, 44, 1, connector(colour), 180)) =>
  all(
    line('M-84 44H0M0 44H76', colour, 8),
    [-14, 0, 14].map((x) => ring(x, -6, 50, ink.mist, 13) + ring(x, -6, 50, colour, 8)),
    farEnd,
    at(128, 44, 1, connector(colour)),
  );
