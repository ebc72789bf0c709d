import type { ServiceStatus } from 'core/serviceCheck/ServiceChecker';
import { palette } from 'design/theme';

/** Statuses without a colour show neither a dot nor the time of the check. */
export const RAG_STATUS_ICON_COLORS: Partial<Record<ServiceStatus, string>> = {
  GREEN: palette.positive,
  RED: palette.negative,
  GREY: palette.grey40,
};
