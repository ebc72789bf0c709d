import { analytics } from 'platform/analytics';
import { getAdobeAmcvData, getAdobeExperienceCloudId, getAdobeMc } from './visitor';

test('addresses get the visitor encoded, the gateway decoded and without equals signs', async () => {
  expect(await getAdobeMc()).toBe('MCMID%3D4711');
  expect(await getAdobeAmcvData()).toBe('adobe_mc|MCMID|4711');
});

test('a log entry does without the id that the service cannot give', async () => {
  jest.spyOn(analytics, 'getExperienceCloudId').mockRejectedValue(new Error('Not started'));
  expect(await getAdobeExperienceCloudId()).toBe('');
});
