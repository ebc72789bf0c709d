import { getTabWidth } from './getTabWidth';
import { HubScreen } from './HubScreen';

const { Broadband, Home, SMART_HOME } = HubScreen;

test.each([
  { windowWidth: 360, tabCount: 6, isSmartHomeEnabled: true, widths: [59, 65, 59] },
  { windowWidth: 360, tabCount: 5, isSmartHomeEnabled: false, widths: [72, 72] },
  { windowWidth: 390, tabCount: 6, isSmartHomeEnabled: true, widths: [62.8, 65, 74] },
  { windowWidth: 414, tabCount: 6, isSmartHomeEnabled: true, widths: [68.8, 68.8, 74] },
  { windowWidth: 414, tabCount: 6, isSmartHomeEnabled: false, widths: [69.8, 69.8] },
  { windowWidth: 430, tabCount: 5, isSmartHomeEnabled: false, widths: [86, 86] },
])('divides $windowWidth points between $tabCount tabs', ({ widths, ...bar }) => {
  const tabs = [Home, Broadband, SMART_HOME].slice(0, widths.length);
  expect(tabs.map((tabLabel) => getTabWidth({ ...bar, tabLabel }))).toEqual(widths);
});
