import { links } from '../../../site/links';
import { link, type PodDraft } from '../../editor';

export const packageTile: PodDraft = {
  heading: 'Your broadband package',
  // The title of the web page that the first button opens.
  body: 'Your upgrade options',
  media: { '.image': 'broadband', 'zuviz3.packagePlayback.broadband.logo': 'lineMarkIcon' },
  sections: {
    '.inContract': { body: 'Contract end date: **{{expiryDate}}**' },
    '.rollingContract': {
      body: 'You’re on a **rolling contract**, so you can change your package whenever you like.',
    },
  },
  buttons: {
    '.cta': ['Check upgrade options', link.site(links.fullFibre.to)],
    '.viewPackageCta': 'View your package',
  },
};
