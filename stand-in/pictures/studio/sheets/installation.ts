/**
 * The diagrams of the installation guides. They contain no text, because the steps are written
 * beside them.
 */
import * as device from '../devices';
import { mountains } from '../landscapes';
import { all, at, box, type Drawing, dot, faint, ink, line, oval, ring } from '../pen';
import type { Sheet } from '../stage';
import * as thing from '../things';
import {
  arrow,
  coil,
  connector,
  diagram,
  fibreBox,
  type Hub,
  halo,
  hubBack,
  hubs,
  mainsSocket,
  microfilter,
  onPlate,
  PORT_COLUMN,
  type Point,
  type Port,
  ports,
  powerBrick,
  type Socket,
  seated,
  socketPorts,
  wallSocket,
  wire,
} from '../wiring';

const item = onPlate(320, 200, 16);
const square = onPlate(200, 200, 0);
const banner = onPlate(480, 300, 20);

const HUB = 128;
const WALL: Point = [-146, -112];
const add = ([x, y]: Point, [right, down]: Point): Point => [x + right, y + down];
const onWall = (drawing: Drawing) => at(...WALL, 1, drawing);

/** A cable that starts on the left and is about to be plugged into its port on the hub. */
function plugIntoHub(
  hub: Hub,
  port: Port,
  [x, y]: Point,
  source: Drawing,
  { hasPlug = true } = {},
) {
  const { colour, y: level } = ports[port];
  const tip = HUB + PORT_COLUMN - 30;
  const bottom = y + 130 > level ? Math.max(y + 130, level + 80) : level;
  const path =
    bottom > level
      ? `M${x} ${y}V${bottom - 44}C${x} ${bottom + 16} -34 ${bottom + 16} -34 ${bottom - 44}V${level + 30}Q-34 ${level} -4 ${level}H${tip - 50}`
      : `M${x} ${y}V${level - 40}Q${x} ${level} ${x + 40} ${level}H${tip - 50}`;
  return all(
    at(HUB, 0, 1, hubBack(hub, port)),
    hasPlug ? [source, wire(path, colour), seated([x, y], colour)] : [wire(path, colour), source],
    // The white edge makes the plug visible against a dark hub.
    box(tip - 34, level, 42, 34, 10, ink.white),
    at(tip, level, 1, connector(colour)),
    at(4, level - 40, 1, arrow),
  );
}

function fromSocket(kind: Socket) {
  const port = add(WALL, socketPorts[kind].broadband);
  return plugIntoHub(hubs.nova, 'broadband', port, onWall(wallSocket(kind)) + halo(...port, 30));
}

const phoneAt = (x: number, y: number, scale = 1) => at(x, y, scale, device.homePhone);

/** The cable of a phone on the right, plugged in on the left. */
const fromPhone = ([x, y]: Point) =>
  all(
    wire(`M${x} ${y}V140Q${x} 176 ${x + 36} 176H110`, ink.green),
    halo(x, y, 38),
    at(x, y, 1.2, seated([0, 0], ink.green)),
    phoneAt(140, 60, 1.3),
  );

const awayToHub = ([x, y]: Point) =>
  all(line(`M${x} ${y}H-236`, ink.lilac, 9), at(x, y, 1.2, seated([0, 0], ink.lilac)));

function phoneInSocket(kind: 'vertical' | 'horizontal') {
  const place: Point = [-90, -70];
  const large = ([x, y]: Point) => add(place, [x * 1.4, y * 1.4]);
  const { broadband, phone } = socketPorts[kind];
  return all(
    at(...place, 1.4, wallSocket(kind)),
    awayToHub(large(broadband)),
    fromPhone(large(phone)),
  );
}

const FILTER: Point = [WALL[0], 40];
const filterOnWall = all(
  onWall(wallSocket('one')),
  line(`M${WALL[0]} -100V20`, ink.lilac, 9),
  seated([WALL[0], -100], ink.lilac),
  at(...FILTER, 1, microfilter),
);

const lit = ({ front, light }: Hub) => {
  const y = 32 + light * 1.6;
  return all(
    oval(0, 186, 130, 12, '#DAD7FB'),
    at(0, -164, 0.5, device.waves(ink.blue)),
    at(0, 32, 1.6, front),
    faint(0.25, dot(0, y, 26, ink.green)),
    line(`M28 ${y}H104`, ink.pink, 4),
    dot(160, y, 54, ink.white),
    faint(0.25, dot(160, y, 38, ink.green)),
    dot(160, y, 22, ink.green),
    ring(160, y, 54, ink.pink, 4),
  );
};

const oldHub = all(
  line('M-64-24V-104M64-24V-104', '#7C84A3', 10),
  box(0, 0, 190, 70, 18, '#9AA3BF'),
  [-56, -28, 0].map((x) => dot(x, 0, 6, '#5B6280')),
);

const brickAt = (x: number, y: number) => at(x, y, 1, powerBrick);

/** The pictures that exist for both hub models. Their names begin with the name of the model. */
const guideTo = (name: 'hub' | 'archedHub', hub: Hub) => ({
  [`${name}Packed`]: item('A hub', at(0, -4, 0.8, hub.front)),
  [`${name}ToFibreBox`]: diagram(
    'The blue cable runs from the fibre box to the hub’s second port from the top',
    plugIntoHub(
      hub,
      'fibre',
      add(WALL, [28, 48]),
      onWall(fibreBox) + halo(...add(WALL, [28, 48]), 30),
    ),
  ),
  [`${name}ToMains`]: diagram(
    'The power cable runs from a wall socket to the round port at the bottom of the hub',
    plugIntoHub(
      hub,
      'power',
      add(WALL, [-8, 66]),
      onWall(mainsSocket) + brickAt(...add(WALL, [-8, 10])),
      { hasPlug: false },
    ),
  ),
  [`${name}ToPhone`]: diagram(
    'The phone’s cord runs to the green port of the hub, just above the power port',
    plugIntoHub(hub, 'phone', [-146, -16], phoneAt(-146, -108), { hasPlug: false }),
  ),
  [`${name}Light`]: diagram('The light on the front of the hub shines green', lit(hub)),
  [`${name}OnShelf`]: banner(
    'A hub stands in the open on a shelf, and its signal spreads through the room',
    [90, 135].map((r, i) => faint(0.3 - i * 0.14, ring(0, 0, r, ink.blue, 5))),
    at(0, 8, 0.6, hub.front),
    line('M-140 84V136M140 84V136', ink.navy, 10),
    box(0, 76, 360, 16, 8, ink.navy),
    at(-130, 18, 0.5, thing.plant),
    at(130, 23, 0.45, thing.clock),
  ),
});

export const figures = {
  ...guideTo('hub', hubs.nova),
  ...guideTo('archedHub', hubs.arched),

  onePortSocket: square('A phone socket with one port', at(0, 0, 1.1, wallSocket('one'))),
  verticalPortsSocket: square(
    'A phone socket with one port above another',
    at(0, 0, 1.1, wallSocket('vertical')),
  ),
  horizontalPortsSocket: square(
    'A phone socket with two ports side by side',
    at(0, 0, 1.1, wallSocket('horizontal')),
  ),

  packedPowerCable: item('A power cable', coil(ink.navy, at(-104, 20, 0.9, powerBrick))),
  packedBroadbandCable: item('A purple cable', coil(ports.broadband.colour)),
  packedFibreCable: item('A blue cable', coil(ports.fibre.colour)),
  packedMicrofilter: item(
    'A microfilter',
    line('M0 0H64', ink.lilac, 9),
    at(124, 0, 1, connector(ink.lilac)),
    at(-44, 0, 1.4, microfilter),
  ),
  packedPhone: item('A home phone', phoneAt(0, 0, 0.8)),

  hubToOnePort: diagram(
    'The purple cable runs from the socket’s only port to the top port of the hub',
    fromSocket('one'),
  ),
  hubToVerticalPorts: diagram(
    'The purple cable runs from the socket’s upper port to the top port of the hub',
    fromSocket('vertical'),
  ),
  hubToHorizontalPorts: diagram(
    'The purple cable runs from the socket’s left port to the top port of the hub',
    fromSocket('horizontal'),
  ),
  filterToSocket: diagram(
    'The microfilter’s short lead plugs into the phone socket',
    at(-90, -80, 1.4, wallSocket('one')),
    halo(-90, -63, 44),
    line('M-90 30V70Q-90 110-50 110H40', ink.lilac, 12),
    at(-90, -38, 1.3, connector(ink.lilac), -90),
    at(-146, 62, 1, arrow, -90),
    at(90, 110, 1.7, microfilter),
  ),
  hubToFilter: diagram(
    'The purple cable runs from the microfilter’s left port to the top port of the hub',
    plugIntoHub(
      hubs.nova,
      'broadband',
      add(FILTER, [-22, 6]),
      filterOnWall + halo(...add(FILTER, [-22, 6]), 30),
    ),
  ),
  hubToLaptop: diagram(
    'A network cable runs from a laptop to the yellow port in the middle of the hub',
    plugIntoHub(
      hubs.nova,
      'ethernet',
      [-136, -66],
      at(
        -136,
        -120,
        0.75,
        faint(0.2, box(0, 66, 250, 20, 10, ink.night)) + device.laptop(mountains),
      ),
      { hasPlug: false },
    ),
  ),
  phoneToVerticalPorts: diagram(
    'The phone’s cord runs to the socket’s lower port',
    phoneInSocket('vertical'),
  ),
  phoneToHorizontalPorts: diagram(
    'The phone’s cord runs to the socket’s right port',
    phoneInSocket('horizontal'),
  ),
  phoneToFilter: diagram(
    'The phone’s cord runs to the microfilter’s right port',
    at(40, 0, 1, filterOnWall),
    awayToHub(add(FILTER, [18, 6])),
    fromPhone(add(FILTER, [62, 6])),
  ),
  fibreBoxOnWall: diagram(
    'The fibre box: small and white, with a column of green lights and a thin cable',
    halo(0, 0, 186),
    at(0, -14, 1.55, fibreBox),
  ),
  oldHubUnplugged: diagram(
    'The old hub, with its plug pulled from the wall',
    at(-136, -100, 1, mainsSocket),
    at(-30, -96, 1, arrow),
    wire('M50-50V-36Q50-6 10-6H-40Q-90-6-90 64T-30 140H10', '#7C84A3'),
    faint(0.75, at(50, -96, 1, powerBrick)),
    at(100, 140, 1, oldHub),
  ),
  diallingTone: diagram(
    'A home phone with a dialling tone',
    phoneAt(-30, 0, 1.7),
    line('M70-120Q92-90 70-60M104-142Q142-90 104-38', ink.pink, 10),
    at(110, 110, 0.5, thing.tick),
  ),

  settingsMove: banner(
    'The key to the WiFi passes from the old hub to the new one',
    faint(0.55, at(-150, 10, 0.7, hubs.nova.front)),
    at(-8, -36, 0.5, thing.key),
    at(-8, 50, 1.5, arrow),
    at(140, 0, 0.95, hubs.arched.front),
  ),
  oldHubReturned: banner(
    'The old hub goes into a parcel',
    at(-134, 36, 0.8, oldHub),
    at(-6, 20, 1.5, arrow),
    at(130, 4, 0.9, thing.parcel),
  ),
  landlineOnShelf: banner(
    'A home phone rings on a shelf',
    line('M-140 104V150M140 104V150', ink.navy, 10),
    box(0, 96, 360, 16, 8, ink.navy),
    phoneAt(0, -4, 0.92),
    line('M62-80Q78-60 62-40M86-96Q112-60 86-24', ink.pink, 7),
    at(-124, 38, 0.5, thing.plant),
  ),
  newHub: diagram(
    'A new hub beside its box and cables',
    oval(0, 164, 200, 14, '#DAD7FB'),
    at(-116, 76, 0.95, thing.parcel),
    at(60, 10, 1.5, hubs.nova.front),
    at(-110, -110, 1.4, thing.sparkle(ink.pink)),
    at(-60, -160, 0.8, thing.sparkle(ink.violet)),
    at(196, -160, 1, thing.sparkle(ink.sky)),
  ),
  newArchedHub: diagram(
    'A new hub sends out its signal',
    oval(0, 186, 180, 14, '#DAD7FB'),
    at(-126, 112, 0.8, thing.parcel),
    at(40, -150, 0.6, device.waves(ink.violet)),
    at(40, 42, 1.4, hubs.arched.front),
    at(-130, -70, 1.2, thing.sparkle(ink.pink)),
  ),
} satisfies Sheet['figures'];
