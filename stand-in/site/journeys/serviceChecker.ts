import type { RagStatusType } from 'core/gateway/schema';
import { getServiceStatus } from '../../resolvers/serviceCheck';
import { rows, section, steps } from '../blocks';
import { forCustomer, type Journey, type Page } from '../journey';
import { links } from '../links';

const findings: Record<RagStatusType, Page & { advice?: string[] }> = {
  GREEN: {
    title: 'All looking good',
    lead: 'We’ve checked your services and found nothing wrong.',
    picture: 'hubOnlineSpot',
  },
  AMBER: {
    title: 'Your WiFi could be better',
    lead: 'Your line is fine, but the signal is weak in parts of your home.',
    picture: 'wifiWeakSpot',
    advice: ['Stand your hub upright, out in the open.', 'Keep it a metre away from the TV.'],
  },
  RED: {
    title: 'We’ve found a problem',
    lead: 'Your broadband has dropped out several times today.',
    picture: 'hubTroubleSpot',
    advice: [
      'Check that the cable at the back of your hub is pushed right in.',
      'Switch the hub off at the wall for 30 seconds.',
      'Still dropping out? Call us and we’ll book an engineer.',
    ],
  },
  GREY: {
    title: 'We couldn’t check your services',
    lead: 'Nothing answered when we called. That doesn’t always mean a fault.',
    picture: 'searchSpot',
  },
};

const hubNotReady: Page = {
  title: 'Your new hub isn’t online yet',
  lead: 'Plug it in first. After that, we can check your services.',
  picture: 'hubSpot',
  content: [
    rows([links.setUpHub]),
    section('Need a hand?', rows([links.broadbandHelp, links.call])),
  ],
};

export const serviceChecker: Journey = {
  '/servicechecker': forCustomer(({ customer }) => {
    if (customer.home?.isActivated === false) return hubNotReady;
    const { advice, ...page } = findings[getServiceStatus(customer)];
    return {
      ...page,
      content: [
        ...(advice ? [section('Try this first', steps(advice))] : []),
        section('Still not right?', rows([links.serviceStatus, links.broadbandHelp, links.call])),
      ],
    };
  }),
};
