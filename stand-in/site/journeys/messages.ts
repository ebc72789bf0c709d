import { isRaised, settle } from '../../highlights/raised';
import { getInbox } from '../../push/inbox';
import { button, paragraph, rows } from '../blocks';
import { forCustomer, type Journey } from '../journey';
import { links } from '../links';

/** The id of a message about which Home shows an update until the customer has read the message. */
const ANNOUNCED = 'offer-ends';

const describeDay = (daysAgo: number, date: Date) =>
  daysAgo === 1
    ? 'yesterday'
    : `on ${date.toLocaleDateString('en-GB', { day: 'numeric', month: 'long' })}`;

export const messages: Journey = {
  '/messages': forCustomer(({ customer }) => ({
    title: 'Your messages',
    lead: 'News about your account, kept in one place.',
    content: rows(
      getInbox(customer).map(({ id, title, daysAgo, sentDate, communicationId }) => {
        const isNew = id === ANNOUNCED && isRaised(customer, 'UNREAD_MESSAGES');
        return {
          title,
          text: `${isNew ? 'New, sent' : 'Sent'} ${describeDay(daysAgo, sentDate)}`,
          to: `/messages/${communicationId}`,
          picture: isNew ? 'unreadMessageSpot' : 'messageSpot',
        };
      }),
    ),
  })),

  '/messages/:id': forCustomer(({ customer, id }) => {
    const message = getInbox(customer).find(({ communicationId }) => communicationId === id);
    if (!message) {
      return {
        title: 'We can’t find that message',
        lead: 'It may have been sent to another account.',
        picture: 'searchSpot',
        content: button('See your messages', '/messages'),
      };
    }

    if (message.id === ANNOUNCED) settle(customer, 'UNREAD_MESSAGES');
    return {
      title: message.title,
      lead: `Sent ${describeDay(message.daysAgo, message.sentDate)}`,
      picture: 'messageSpot',
      content: [
        paragraph(`Hello ${customer.me.customerDetails?.firstName},`),
        ...message.paragraphs.map(paragraph),
        rows([...message.leadsTo.map((name) => links[name]), links.help]),
      ],
    };
  }),
};
