import type { Logger } from 'core/logger/useLogger';
import { redactAddress, updateObfuscationRules } from 'telemetry/redaction/redactAddress';

/** Logs a link without its secrets. Returns the address that was logged. */
export function reportDeeplinkUrl(url: string, logger: Logger) {
  const errors = updateObfuscationRules();
  if (errors.length > 0) {
    logger.error({
      message: 'An error occurred when compiling obfuscate rules',
      custom: { errors },
    });
  }

  const deeplinkUrl = redactAddress(url);
  if (deeplinkUrl) {
    logger.info({ message: 'Deeplink handled by KOVA', custom: { deeplinkUrl } });
  } else {
    // Secrets can only be found and removed in a valid address, so do not log any part of an
    // invalid one.
    logger.error({
      message: "Not logging '…' because it is not a valid URL:",
      custom: { error: 'Invalid URL' },
    });
  }
  return deeplinkUrl;
}
