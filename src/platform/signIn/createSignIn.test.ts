import { answerFetch } from '../../../stand-in/answerFetch';
import { createStandIn } from '../../../stand-in/createStandIn';
import type { Fault } from '../../../stand-in/faults';
import { signIn, visitor } from './memory';

const settings = {
  issuer: 'http://stand-in.test/stand-in/identity',
  clientId: 'vedezozaz',
  redirectUrl: 'vedezozaz://oauth2',
  scopes: ['openid'],
  additionalParameters: {},
};

const standIn = createStandIn();
answerFetch(standIn);

const exchange = { when: 'code_verifier' };
const fromLongAgo = { access_token: 'token', id_token: `.${btoa('{"iat":0}')}.` };

test.each<[string, Fault, string, string]>([
  ['out of reach', { drop: true }, 'service_configuration_fetch_error', 'Network error'],
  ['behind a barrier', { status: 403 }, 'service_configuration_fetch_error', ''],
  [
    'without tokens to give',
    { status: 500, ...exchange },
    'token_exchange_failed',
    'The provider gave no tokens',
  ],
  [
    'of another time',
    { status: 200, body: fromLongAgo, ...exchange },
    'token_exchange_failed',
    'Invalid ID Token',
  ],
])('a provider %s signs nobody in', async (_, fault, code, message) => {
  standIn.faults.set('identity', fault);
  await expect(signIn.authorise(settings)).rejects.toMatchObject({ code, message });
});

test('whoever cancels is not told of an error', async () => {
  standIn.faults.clear();
  visitor.customer = '';
  await expect(signIn.authorise(settings)).rejects.toThrow('User cancelled flow');
});
