import type { Order } from 'core/gateway/schema';
import { inDays } from '../personas/dates';
import type { Persona } from '../personas/persona';

/** `news` is the status message on the site. */
type OpenOrder = Order & { title: string; news: string; steps: string[] };

const delivery = { type: 'DELIVERY', subtype: 'COURIER' };

function morningVisit(days: number) {
  const at = (time: string) => inDays(days).replace('00:00', time);
  const visit = { startTime: at('08:00'), endTime: at('13:00') };
  return { type: 'VISIT', subtype: 'SCHEDULED', visit };
}

const describeDay = (days: number) =>
  new Date(inDays(days)).toLocaleDateString('en-GB', {
    weekday: 'long',
    day: 'numeric',
    month: 'long',
    timeZone: 'UTC',
  });

const byCustomer: Record<string, () => OpenOrder[]> = {
  amara: () => [
    {
      title: 'Engineer’s visit',
      events: [morningVisit(3)],
      news: `We’ll see you on ${describeDay(3)}, between 8am and 1pm.`,
      steps: [
        'We’ll text you the evening before.',
        'Your engineer will ring when they’re on the way.',
        'Someone over 18 needs to be at home.',
      ],
    },
  ],
  niamh: () => [
    {
      title: 'Voice remote',
      events: [delivery],
      news: 'It has left our warehouse and should be with you in two days.',
      steps: [
        'The courier will text you a one-hour slot.',
        'It fits through the letterbox, so there’s no need to wait in.',
        'Hold 1 and 3 together to pair it with your box.',
      ],
    },
  ],
  gwen: () => [
    {
      title: 'Halden Arc 9 Pro',
      events: [delivery],
      news: 'Your new phone has left our warehouse and should be with you tomorrow.',
      steps: [
        'The courier will text you a one-hour slot.',
        'Someone over 18 needs to be at home to sign for it.',
        'Move your SIM across, and you’re ready to go.',
      ],
    },
  ],
  euan: () => [
    {
      title: 'Lumira 65″',
      events: [delivery],
      news: 'Your TV is packed and waiting for the van.',
      steps: [
        'We’ll text you a two-hour slot the evening before.',
        'Two of us will carry it to any room you like.',
        'Plug it in, join your WiFi and you’re watching.',
      ],
    },
  ],
};

export const listOpenOrders = ({ id }: Persona) => byCustomer[id]?.() ?? [];
