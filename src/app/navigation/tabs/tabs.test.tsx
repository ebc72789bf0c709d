import { getTabs } from './tabs';

test.each([
  [true, true, 'Home TV Broadband Mobile Smart Home VIP'],
  [true, false, 'Home TV Broadband Mobile Protect VIP'],
  [false, true, 'Home TV Broadband Mobile VIP'],
  [false, false, 'Home TV Broadband Mobile VIP'],
])('in the UK: %s, with smart home: %s', (isUKCustomer, isSmartHomeEnabled, titles) => {
  const tabs = getTabs({ isUKCustomer, isSmartHomeEnabled });
  expect(tabs.map(({ title }) => title).join(' ')).toBe(titles);
});
