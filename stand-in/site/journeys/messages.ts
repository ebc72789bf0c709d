import { isRaised, settle } from '../../highlights/raised';
import { paragraph, rows } from '../blocks';
import { forCustomer, type Journey } from '../journey';
import { links } from '../links';

export const messages: Journey = {
  '/messages': forCustomer(({ customer }) => {
    const isUnread = isRaised(customer, 'UNREAD_MESSAGES');
    if (!isUnread && !customer.settledHighlights.has('UNREAD_MESSAGES')) {
      return {
        title: 'No messages',
        lead: 'When we have news about your account, you’ll find it here.',
        picture: 'messageSpot',
      };
    }

    settle(customer, 'UNREAD_MESSAGES');
    return {
      title: 'Your TV offer ends soon',
      lead: 'Sent yesterday',
      picture: 'messageSpot',
      content: [
        paragraph(`Hello ${customer.me.customerDetails?.firstName},`),
        paragraph(
          'The discount on your Orvo Sovrel package ends in about two months. Your channels and recordings stay just as they are, and the standard price starts with the bill after that.',
        ),
        paragraph('There’s no need to do anything. But if you fancy a change, now’s a good time.'),
        rows([links.tvTab, links.bill]),
      ],
    };
  }),
};
