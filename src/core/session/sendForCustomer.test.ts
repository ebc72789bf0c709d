import { endSignIn, getSignInSignal, incrementCustomerNumber } from './currentSignIn';
import { abortHungQueries, SignedOut, sendForCustomer } from './sendForCustomer';

/** A request whose response arrives when the test calls `respond`. */
function send(signIn?: AbortSignal) {
  let respond = (_: string) => {};
  let signal: AbortSignal | undefined;
  const response = sendForCustomer((given) => {
    signal = given;
    return new Promise<string>((resolve) => {
      respond = resolve;
    });
  }, signIn);
  return {
    response: response.catch((failure) => failure),
    respond: (text: string) => respond(text),
    isAborted: () => signal?.aborted,
  };
}

test.each([
  ['a sign-out', endSignIn],
  ['the next sign-in', incrementCustomerNumber],
])('%s ends all requests, and late responses reach nobody', async (_, end) => {
  const request = send();
  end();
  expect(request.isAborted()).toBe(true);
  request.respond('bill');
  expect(await request.response).toBeInstanceOf(SignedOut);
});

test('sends nothing for a customer who has signed out', async () => {
  const signIn = getSignInSignal();
  incrementCustomerNumber();
  const request = send(signIn);
  expect(await request.response).toBeInstanceOf(SignedOut);
  expect(request.isAborted()).toBeUndefined();
});

test('aborts only requests that have been waiting for long', () => {
  jest.useFakeTimers();
  const hung = send();
  jest.advanceTimersByTime(11_000);
  const recent = send();
  abortHungQueries();
  expect([hung.isAborted(), recent.isAborted()]).toEqual([true, false]);
  jest.useRealTimers();
});
