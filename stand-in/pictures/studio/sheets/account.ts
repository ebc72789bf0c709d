import { at } from '../pen';
import { left, right, type Sheet, staged } from '../stage';
import * as thing from '../things';

export const scenes = {
  firstBill: [
    'A bill between a calendar and a payment card',
    staged('violet', at(0, 0, 2, thing.bill), left(thing.calendar, -8), right(thing.card, 8)),
  ],
} satisfies Sheet['scenes'];

export const filmed = { firstBill: 'wide' } as const;
