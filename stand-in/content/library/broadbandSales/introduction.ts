import { links } from '../../../site/links';
import { link, type PodDraft } from '../../editor';

export const introduction: PodDraft = {
  heading: 'Broadband that keeps up',
  sub_heading:
    'Fast, steady WiFi for everyone at home, with a home phone if you want one. Look after it all from this app.',
  body: 'The speeds you can get depend on where you live.',
  picture: 'broadband',
  buttons: { '.cta': ['Find out more', link.site(links.fullFibre.to)] },
};
