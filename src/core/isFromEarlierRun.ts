const startedAt = Date.now();

/** Whether an answer was stored before this start. It can be shown at once, but much may have changed. */
export const isFromEarlierRun = ({ dataUpdatedAt }: { dataUpdatedAt: number }) =>
  dataUpdatedAt < startedAt;
