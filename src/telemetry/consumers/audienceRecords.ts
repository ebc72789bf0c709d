import { consentTable } from 'helpers/consents';
import type { Fields } from '../dataLayer/consumer';

/** The audience service only accepts strings. A missing value becomes an empty string. */
const textOf = (value: unknown) => String(value ?? '');

export const generateZeotapConsents = (permissions: Fields): Record<string, string> => ({
  airshipVendorConsent: 'false',
  ...Object.fromEntries(
    consentTable.flatMap(({ id, audienceField }) =>
      audienceField ? [[audienceField, textOf(permissions[id])]] : [],
    ),
  ),
});

export const generateZeotapIdentities = (session: Fields, permissions: Fields) => ({
  tracking_id: textOf(session.customerTrackingId),
  country_locale: textOf(session.locale),
  named_user_id: textOf(session.namedUserId),
  device: textOf(session.device),
  platformScreenDimensions: textOf(session.platformScreenDimensions),
  ...generateZeotapConsents(permissions),
});

export function describePage(location: string, session: Fields) {
  const screenName = `vedezozaz:${location}`;
  const country = textOf(session.locale).toLowerCase().replaceAll('en-', '');
  return {
    screenName,
    screenname_with_country: `${country}:${screenName}`,
    environment: 'vedezozaz_native',
  };
}

export const describePress = ({ analyticsElement }: Fields = {}) => ({
  app_link_name: analyticsElement ? `press.${analyticsElement}` : 'unidentified.button',
});
