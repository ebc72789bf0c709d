import { link, type PodDraft } from '../../editor';

/** The content pod ".serviceCheckerTile", for every page that shows the service status card. */
export const serviceCheckerTile: PodDraft = {
  heading: 'Service status',
  buttons: {
    '.cta': { text: 'Check your services', url: link.site('/servicechecker'), picture: 'hubSpot' },
  },
  sections: {
    '.GREEN': { body: 'Everything is running well.' },
    '.AMBER': { body: 'Your WiFi could be better. See what helps.' },
    '.RED': { body: 'We’ve found a problem. Let’s get it fixed.' },
    '.GREY': { body: 'Something not right? Run a quick check.' },
    '.PENDING': { body: 'Checking your services…' },
    '.lessThan15Min': { body: 'Checked {{numberOfMinutes}} minute{{isPlural}} ago' },
    '.15MinOrMore': { body: 'Checked on {{day}}/{{month}}/{{year}} at {{hour}}:{{minute}}' },
  },
};
