import { link, type PodDraft, page } from '../../editor';
import { protectEntry } from '../home/entries';

/** Both screens of the Smart Home tab show this to insured customers. */
export const policyTile: PodDraft = {
  sub_heading: 'Orvo Protect',
  body: 'Your home insurance and claims.',
  picture: 'homeInsuredSpot',
  buttons: { '.manage': ['See your policy', link.site('/protect/policy')] },
};

export const protectTab = page('zuviz3.protect', { title: 'Protect', pods: protectEntry });

export const offerAfterActivation = page('corv.orvoProtectUpsell.modal', {
  title: 'Orvo Protect',
  pods: {
    '.pod': {
      heading: 'Protect your home',
      body: 'Orvo Protect is home insurance with smart tech that spots trouble early. A quote takes about two minutes.',
      media: { 'corv.orvoProtectUpsell.modal.media': 'homeInsuredSpot' },
      buttons: {
        quote: ['Get a quote', link.site('/protect/buy/quote')],
        skip: 'Skip to Broadband',
      },
    },
  },
});
