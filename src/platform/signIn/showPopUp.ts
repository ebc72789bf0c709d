import { SignInError } from './SignInError';

/** Resolves with the address that the page tells once the provider has sent the customer back. */
function waitForReturn(page: Window): Promise<string> {
  return new Promise((resolve, reject) => {
    function end() {
      clearInterval(watch);
      removeEventListener('message', receive);
    }

    function receive({ source, origin, data }: MessageEvent) {
      if (source !== page || origin !== location.origin) return;
      end();
      resolve(data);
    }
    addEventListener('message', receive);

    // Nothing tells that a window has been closed. The page closes itself after its message.
    let wasClosed = false;
    const watch = setInterval(() => {
      if (wasClosed) {
        end();
        reject(new SignInError('cancelled'));
      }
      wasClosed = page.closed;
    }, 500);
  });
}

export async function showPopUp(address: Promise<string>): Promise<string> {
  const page = open('', 'sign-in', 'popup,width=480,height=760');
  if (!page) throw new SignInError('noBrowser');
  try {
    page.location.href = await address;
  } catch (failure) {
    page.close();
    throw failure;
  }
  return waitForReturn(page);
}
