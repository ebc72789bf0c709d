/** Which device the flow is about, and whether its current priority is being extended. */
export type PriorityParams = {
  deviceMacAddress?: string;
  isExtendingPrioritisation?: boolean;
  /** When the current priority ends, as an ISO 8601 date. */
  prioritisationEndTime?: string;
};

export type IssueParams = PriorityParams & { issueType?: string; groupReference?: string };

export type WithParams<Params> = { route: { params?: Params } };
