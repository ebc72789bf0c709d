import { privacy } from 'config/copy/privacy';
import { consentTable, type UserConsentType } from 'helpers/consents';

const texts = privacy.purposes;

const purpose = (
  text: { title: string; body: string },
  partners: Partial<Record<UserConsentType, string>>,
) => ({
  ...text,
  partners: Object.values(partners),
  vendorIds: consentTable.flatMap(({ id, vendor }) => (vendor && id in partners ? vendor.id : [])),
});

/** The purposes that need the customer's consent, with the companies that receive data for each. */
export const purposes = [
  purpose(texts.analytics, {
    'adobe-analytics': 'Adobe Analytics',
    contentsquare: 'Contentsquare',
    dynatrace: 'Dynatrace',
  }),
  purpose(texts.personalisation, { 'adobe-target': 'Adobe Target', optimizely: 'Optimizely' }),
  purpose(texts.surveys, { medallia: 'Medallia' }),
  purpose(texts.network, { umlaut: 'Umlaut' }),
  purpose(texts.advertising, {
    amazon: 'Amazon',
    branch: 'Branch',
    facebook: 'Facebook',
    'google-advertisement': 'Google',
    linkedin: 'LinkedIn',
    'live-ramp': 'LiveRamp',
    'quant-cast': 'Quantcast',
    'trade-desk': 'The Trade Desk',
    'tv-squared': 'TVSquared',
    'x-and-r': 'Xandr',
    zeotap: 'Zeotap',
  }),
];

export type Purpose = (typeof purposes)[number];
