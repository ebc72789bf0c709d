export type SurveyEvent = { name: string; feedbackClientCorrelationId?: string };

export type SurveyCallbacks = {
  /** Called for the invitation to a survey. */
  onIntercept(event: SurveyEvent): void;
  onForm(event: SurveyEvent): void;
  onFeedback(event: SurveyEvent): void;
};

/** The survey service. It decides by itself when to invite a customer. */
export type Survey = {
  start(token: string): Promise<void>;
  /** Stops all surveys until `undoStop` is called, even if the service is started again. */
  stop(clearData: boolean): void;
  undoStop(): void;
  closeEngagement(): Promise<void>;
  setCustomParameters(parameters: Record<string, unknown>): void;
  /** Replaces the previous callbacks. */
  setCallbacks(callbacks: SurveyCallbacks): void;
};
