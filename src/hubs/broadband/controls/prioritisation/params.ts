/** The device that the flow is about, and whether it has priority already. */
export type PriorityParams = {
  deviceMacAddress?: string;
  isExtendingPrioritisation?: boolean;
  /** The end that is being moved, as the platform writes it. */
  prioritisationEndTime?: string;
};

export type IssueParams = PriorityParams & { issueType?: string; groupReference?: string };

export type WithParams<Params> = { route: { params?: Params } };
