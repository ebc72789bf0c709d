import { describeFailure, withoutSecrets } from 'helpers/describeFailure';

/** What the operator learns of the failure that an error page stands for. */
export function describeForAnalytics(failure: unknown) {
  if (!(failure instanceof Error)) return { errorMessage: 'The failure is not an error object' };

  const { name, message } = describeFailure(failure);
  const firstLines = failure.stack?.split('\n').slice(0, 3).join('\n');
  return {
    errorMessage: message,
    errorName: name,
    // A stack begins with the message and repeats what that may give away.
    errorStack: firstLines && withoutSecrets(firstLines),
  };
}
