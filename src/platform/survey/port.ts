export type SurveyEvent = { name: string; feedbackClientCorrelationId?: string };

export type SurveyCallbacks = {
  /** The invitation to a survey. */
  onIntercept(event: SurveyEvent): void;
  onForm(event: SurveyEvent): void;
  onFeedback(event: SurveyEvent): void;
};

/** The service that asks customers what they think. It decides by itself whom, and when. */
export type Survey = {
  start(token: string): Promise<void>;
  /** Holds until it is undone, even through a start. */
  stop(clearData: boolean): void;
  undoStop(): void;
  closeEngagement(): Promise<void>;
  setCustomParameters(parameters: Record<string, unknown>): void;
  /** They take the place of those set before. */
  setCallbacks(callbacks: SurveyCallbacks): void;
};
