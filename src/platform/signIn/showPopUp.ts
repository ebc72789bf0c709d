import { SignInError } from './SignInError';

/** Resolves with the address that the redirect page reports. */
function waitForReturn(page: Window, signal: AbortSignal): Promise<string> {
  return new Promise((resolve, reject) => {
    function receive({ source, origin, data }: MessageEvent) {
      if (source === page && origin === location.origin) resolve(data);
    }
    addEventListener('message', receive, { signal });

    // Browsers have no event for a closed window, so check regularly. The window also closes itself
    // after it has sent its message, so allow one more interval for the message to arrive.
    let wasClosed = false;
    const watch = setInterval(() => {
      if (wasClosed) reject(new SignInError('cancelled'));
      wasClosed = page.closed;
    }, 500);
    signal.addEventListener('abort', () => clearInterval(watch));
  });
}

export async function showPopUp(address: Promise<string>): Promise<string> {
  const page = open('', 'sign-in', 'popup,width=480,height=760');
  if (!page) throw new SignInError('noBrowser');

  // The customer may close the window while it is still empty.
  const watching = new AbortController();
  const returned = waitForReturn(page, watching.signal);
  try {
    page.location.href = await Promise.race([address, returned]);
    return await returned;
  } catch (failure) {
    page.close();
    throw failure;
  } finally {
    watching.abort();
  }
}
