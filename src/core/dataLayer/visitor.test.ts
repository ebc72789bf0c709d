import { analytics } from 'platform/analytics';
import { getAdobeAmcvData, getAdobeExperienceCloudId, getAdobeMc } from './visitor';

test('encodes the visitor for addresses, and decodes it without equals signs for the gateway', async () => {
  expect(await getAdobeMc()).toBe('MCMID%3D4711');
  expect(await getAdobeAmcvData()).toBe('adobe_mc|MCMID|4711');
});

test('returns an empty id for log entries if the service fails', async () => {
  jest.spyOn(analytics, 'getExperienceCloudId').mockRejectedValue(new Error('Not started'));
  expect(await getAdobeExperienceCloudId()).toBe('');
});
