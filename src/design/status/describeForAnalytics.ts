import { describeFailure, withoutSecrets } from 'helpers/describeFailure';

/** Returns what analytics reports about the error that caused an error page. */
export function describeForAnalytics(failure: unknown) {
  if (!(failure instanceof Error)) return { errorMessage: 'The failure is not an error object' };

  const { name, message } = describeFailure(failure);
  const firstLines = failure.stack?.split('\n').slice(0, 3).join('\n');
  return {
    errorMessage: message,
    errorName: name,
    // The stack repeats the message, which may contain secrets.
    errorStack: firstLines && withoutSecrets(firstLines),
  };
}
