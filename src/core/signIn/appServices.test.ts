import axios from 'axios';
import {
  getIdentityTokens,
  getKvtTokens,
  getLabsFeatures,
  getTokensFromOAuth2Code,
} from './appServices';

test.each([
  ['tokens', () => getTokensFromOAuth2Code({ accessToken: 'secret' })],
  ['id', () => getIdentityTokens({ authCode: 'secret' })],
  ['id of another kind', () => getKvtTokens({ OAuthToken: 'secret' })],
  ['trial features', () => getLabsFeatures({ accessToken: 'secret' })],
])('no phone may store the response with a customer’s %s', async (_, send) => {
  const request = jest.spyOn(axios, 'request').mockResolvedValue({ data: {} });
  await send();
  expect(request.mock.lastCall?.[0].headers?.['Cache-Control']).toContain('no-store');
});
