import { renderHook } from '@testing-library/react-native';
import { launchWith } from 'platform/incomingAddresses/memory';
import { use } from 'react';
import { LinkInbox, LinkInboxContext } from './LinkInbox';

const link = 'vedezozaz://app/tab/tv';

test.each([
  ['within 10 s of opening a link, returns it again', 9_000, link],
  ['later, does not', 11_000, null],
])('after a crash %s', async (_, delay, expected) => {
  jest.useFakeTimers();
  launchWith(link);
  const { result } = renderHook(() => use(LinkInboxContext), { wrapper: LinkInbox });
  const { getLink, clear, restore } = result.current;
  clear();
  jest.advanceTimersByTime(delay);
  // The navigation container also calls this when the customer opens another screen.
  clear();
  expect(await getLink()).toBeNull();

  restore();
  expect(await getLink()).toBe(expected);
});
