/** The values of the route param `issueType`. */
export const IssueEntries = {
  WEAK_SIGNAL: 'weakSignal',
  CONNECTED_TO_POD: 'connectedToPod',
  IN_DOWNTIME_SCHEDULE: 'inDowntimeSchedule',
} as const;
