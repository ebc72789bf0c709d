import { contentHeader, heading, label, link, picture } from '../../editor';

export const britishTv = contentHeader('tv_default', {
  sections: [
    picture('stadium'),
    heading('A winter of sport', 'tv_primary_gradient'),
    label('Football, darts and the big race, live from now until spring.'),
  ],
  button: { text: 'See what’s on', url: link.site('/app/campaign?id=winter-of-sport') },
});

export const irishTv = contentHeader('tv_default_roi', {
  sections: [
    picture('smartTv'),
    heading('Meet Orvo Lumira', 'tv_primary_gradient'),
    label('The TV with Orvo inside, delivered free from Donegal to Cork.'),
  ],
  button: { url: link.site('/ie/lumira?irct=meet-lumira') },
});

export const broadband = contentHeader('bb_default', {
  sections: [
    picture('wholeHome'),
    heading('WiFi that reaches the loft', 'broadband_primary_gradient'),
    label('Three small changes that make a big difference.'),
  ],
  button: { article: 'better-wifi' },
});
