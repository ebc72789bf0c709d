import type { ServiceStatus } from 'core/serviceCheck/ServiceChecker';
import { palette } from 'design/theme';

/** A status without a colour has no dot, and no time of its check. */
export const RAG_STATUS_ICON_COLORS: Partial<Record<ServiceStatus, string>> = {
  GREEN: palette.positive,
  RED: palette.negative,
  GREY: palette.grey40,
};
