import { QueryClient } from '@tanstack/react-query';
import { shownAlerts } from 'platform/alert/memory';
import { device } from 'platform/device';
import { remoteValues } from 'platform/remoteConfig/memory';
import { openedInBrowser } from 'platform/systemBrowser/memory';
import { openChatLink } from './openChatLink';

const queryClient = new QueryClient();

beforeEach(() => {
  queryClient.setQueryData(['UserBills'], {});
  remoteValues.allowed_schemes = '["tel:"]';
  openedInBrowser.length = 0;
  shownAlerts.length = 0;
  device.os = 'android';
});

test.each(['https://www.orvo.example/bill', 'http://elsewhere.example/', 'tel:08081570192'])(
  'on Android, opens %s without asking',
  async (url) => {
    await openChatLink(url, queryClient);
    expect(openedInBrowser).toEqual([url]);
  },
);

test.each([
  'javascript:alert(1)',
  ' JaVa\tScript://www.orvo.example/%0aalert(1)',
  'intent://scan/#Intent;scheme=zxing;end',
  'file:///data/data/tokens',
  'data:text/html,hello',
  'sms:81234?body=BUY',
  '//evil.example',
])('rejects the link %s', async (url) => {
  await expect(openChatLink(url, queryClient)).rejects.toThrow();
  expect(openedInBrowser).toEqual([]);
});

test.each([
  ['ios', 'Cancel', 0],
  ['ios', 'Continue', 1],
  ['web', 'Cancel', 0],
] as const)('on %s, asks first: "%s" opens %i pages', async (os, answer, count) => {
  device.os = os;
  const opening = openChatLink('https://www.orvo.example/bill', queryClient);
  shownAlerts[0]?.buttons?.find(({ text }) => text === answer)?.onPress?.();
  await opening;
  expect(openedInBrowser).toHaveLength(count);
  // The customer may have changed something on the page, but only if it opened.
  expect(queryClient.getQueryState(['UserBills'])?.isInvalidated).toBe(count > 0);
});
