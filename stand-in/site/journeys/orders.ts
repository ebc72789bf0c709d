import { notice, rows, section, steps } from '../blocks';
import { forCustomer, type Journey } from '../journey';
import { links } from '../links';

export const orders: Journey = {
  '/myorders': forCustomer(({ customer: { orders: open } }) => ({
    title: 'Your orders',
    lead: open.length > 0 ? 'Here’s what happens next.' : 'There’s nothing on its way just now.',
    picture: 'vanSpot',
    content: [
      ...open.map((order) => section(order.title, notice(order.news), steps(order.steps))),
      section(
        open.length > 0 ? 'Need to change something?' : 'Expecting something?',
        rows([links.call, links.help]),
      ),
    ],
  })),
};
