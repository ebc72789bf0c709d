import { elements, sections } from 'helpers/analyticsKeys';
import { EventAction } from 'helpers/events';
import { analytics } from 'platform/analytics';
import type { SurveyCallbacks } from 'platform/survey/port';
import { getDateTime } from '../analytics/getDateTime';
import type { Fields } from '../dataLayer/consumer';

/** The current screen, and the tracking data that was last reported for it. */
export type SurveyContext = { currentLocation: string; trackingData: Fields };

const SURVEY_SCREEN = 'webview-medallia-survey';

const logData: Partial<Record<string, string>> = {
  onInterceptDisplayed: EventAction.APP_MEDALLIA_INTERCEPT_DISPLAYED,
  onInterceptAccepted: EventAction.APP_MEDALLIA_INTERCEPT_ACCEPTED,
  onInterceptDeferred: EventAction.APP_MEDALLIA_INTERCEPT_DEFERRED,
  onInterceptDeclined: EventAction.APP_MEDALLIA_INTERCEPT_DECLINED,
  onFormDisplayed: EventAction.APP_MEDALLIA_FORM_DISPLAYED,
  onFormDismissed: EventAction.APP_MEDALLIA_FORM_DISMISSED,
  onFeedbackSubmitted: EventAction.APP_MEDALLIA_FORM_SUBMITTED,
};

function buildTrackingData({ type, params }: { type: 'view' | 'press'; params: Fields }): Fields {
  const { element: _, section: __, ...ofScreen } = params;
  return { ...(type === 'view' ? ofScreen : params), type, dateTime: getDateTime() };
}

/**
 * Reports the steps of a survey to analytics as screen views and presses. If the customer has opted
 * out of analytics, the reports are discarded there.
 */
export function createSurveyCallbacks(
  context: SurveyContext,
  log: (data: string | undefined, tag: string) => void,
): SurveyCallbacks {
  const invitation = () => `${context.currentLocation}-provide-your-feedback`;

  function advance(type: 'view' | 'press', changes: Fields) {
    context.trackingData = buildTrackingData({
      type,
      params: { ...context.trackingData, ...changes },
    });
    return context.trackingData;
  }
  const trackView = (from: string, screenName: string) =>
    analytics.trackState(
      'state',
      advance('view', { breadcrumb0: from, breadcrumb1: screenName, screenName }),
    );
  const trackPress = (press: Fields) => analytics.trackAction('press', advance('press', press));

  return {
    onIntercept({ name }) {
      if (name === 'onInterceptDisplayed') trackView(context.currentLocation, invitation());
      if (name === 'onInterceptAccepted') {
        trackPress({
          breadcrumb0: invitation(),
          section: sections.provideYourFeedbackTile,
          element: elements.provideYourFeedback,
        });
      }
      log(logData[name], context.currentLocation);
    },

    onForm({ name }) {
      if (name === 'onFormDisplayed') trackView(invitation(), SURVEY_SCREEN);
      log(logData[name], context.currentLocation);
    },

    onFeedback({ name, feedbackClientCorrelationId = '' }) {
      if (name !== 'onFeedbackSubmitted') return;
      trackPress({
        breadcrumb0: SURVEY_SCREEN,
        section: sections.medalliaSurveySubmission,
        element: elements.submit,
        medalliauuid: feedbackClientCorrelationId,
      });
      log(logData[name], SURVEY_SCREEN);
    },
  };
}
