const startedAt = Date.now();

/**
 * True if a response was stored before the app started. It can be shown, but may be out of date.
 */
export const isFromEarlierRun = ({ dataUpdatedAt }: { dataUpdatedAt: number }) =>
  dataUpdatedAt < startedAt;
