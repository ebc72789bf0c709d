/** What may stand in the way of a prioritisation, as the route's `issueType` names it. */
export const IssueEntries = {
  WEAK_SIGNAL: 'weakSignal',
  CONNECTED_TO_POD: 'connectedToPod',
  IN_DOWNTIME_SCHEDULE: 'inDowntimeSchedule',
} as const;
