import type { Logger, LogItem } from 'core/logger/useLogger';
import type { AudienceResult } from 'platform/audience/port';
import type { Fields } from '../dataLayer/consumer';

/** Requests that are sent on every screen and press. Only their failures are logged. */
const frequentTags = ['set-page-properties', 'set-event-properties'];

function logOutcome(logger: Logger, status: string, tag: string, entry: LogItem) {
  if (status === 'ERROR') logger.error(entry);
  if (status === 'WARNING') logger.warn(entry);
  if (status === 'SUCCESS' && !frequentTags.includes(tag)) logger.info(entry);
}

export const handleMedalliaLogging = (
  status: string,
  data: string | undefined,
  tag: string,
  { customerTrackingId, dataLayerSessionId }: Fields,
  logger: Logger,
) =>
  logOutcome(logger, status, tag, {
    key: 'medallia.consumer.log',
    message: `Medallia ${tag} ${data ?? ''}`,
    custom: { data, customerTrackingId, dataLayerSessionId },
  });

export const handleZeotapLogging = (
  { status, message }: AudienceResult,
  tag: string,
  { customerTrackingId, dataLayerSessionId, sourcePointPermissions }: Fields,
  logger: Logger,
) =>
  logOutcome(logger, status, tag, {
    key: 'zeotap.consumer.log',
    message: `Zeotap ${tag} ${status.toLowerCase()}`,
    custom: { data: message, customerTrackingId, dataLayerSessionId, sourcePointPermissions },
  });
