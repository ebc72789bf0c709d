import { link, page, type SectionDraft } from '../../editor';

const state = (sub_heading: string): SectionDraft => ({
  heading: 'Advanced security',
  sub_heading,
  buttons: { '.cta': ['Advanced security', link.site('/broadband/security')] },
});

export const advancedSecurity = page('zuviz3.corv.advancedSecurity', {
  pods: {
    'zuviz3.corv.advancedSecurity': {
      sections: {
        '.unactivated': state('Switch it on to guard all your devices.'),
        '.activating': state('We’re switching it on. It takes a few minutes.'),
        '.activated': state('You’re protected, and all is quiet.'),
        '.activeThreat': state('We’ve blocked a threat. Take a look.'),
        '.activeThreats': state('We’ve blocked {{threatCount}} threats. Take a look.'),
        '.deactivating': state('We’re switching it off. It takes a few minutes.'),
      },
    },
  },
});
