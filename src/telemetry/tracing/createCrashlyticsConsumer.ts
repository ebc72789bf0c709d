import { asText } from 'helpers/writeJson';
import { crashReports } from 'platform/crashReports';
import type { Consumer, Fields } from '../dataLayer/consumer';

/** Adds the session context and the latest events to crash reports. */
export const createCrashlyticsConsumer = (): Consumer => ({
  initialiseConsumer: describeSession,
  handleSessionContextUpdate: ({ newState }) => describeSession(newState),
  handleEvent: ({ action, location }) => crashReports.log(`${action} in ${location}`),
});

function describeSession(fields: Fields) {
  crashReports.setAttributes(
    Object.fromEntries(
      Object.entries(fields)
        .filter(([, value]) => value !== undefined)
        .map(([name, value]) => [name, asText(value)]),
    ),
  );
  if (fields.customerTrackingId) crashReports.setUserId(asText(fields.customerTrackingId));
}
