import { consentTable } from 'helpers/consents';
import type { Fields } from '../dataLayer/consumer';

/** The audience service only accepts strings. A missing value becomes an empty string. */
const toText = (value: unknown) => String(value ?? '');

export const generateZeotapConsents = (permissions: Fields): Record<string, string> => ({
  airshipVendorConsent: 'false',
  ...Object.fromEntries(
    consentTable.flatMap(({ id, audienceField }) =>
      audienceField ? [[audienceField, toText(permissions[id])]] : [],
    ),
  ),
});

export const generateZeotapIdentities = (session: Fields, permissions: Fields) => ({
  tracking_id: toText(session.customerTrackingId),
  country_locale: toText(session.locale),
  named_user_id: toText(session.namedUserId),
  device: toText(session.device),
  platformScreenDimensions: toText(session.platformScreenDimensions),
  ...generateZeotapConsents(permissions),
});

export function describePage(location: string, session: Fields) {
  const screenName = `vedezozaz:${location}`;
  const country = toText(session.locale).toLowerCase().replaceAll('en-', '');
  return {
    screenName,
    screenname_with_country: `${country}:${screenName}`,
    environment: 'vedezozaz_native',
  };
}

export const describePress = ({ analyticsElement }: Fields = {}) => ({
  app_link_name: analyticsElement ? `press.${analyticsElement}` : 'unidentified.button',
});
