import { KovaRemoteConfig } from 'config/remote';
import { KovaEnvironmentVariables } from 'config/settings';
import type { SignInSettings } from 'platform/signIn/port';

const { getValue } = KovaEnvironmentVariables;

export const authorisation: SignInSettings = {
  issuer: getValue('OAUTH_ISSUER') ?? '',
  clientId: getValue('OAUTH_CLIENT_ID') ?? '',
  get redirectUrl() {
    return KovaRemoteConfig.OAUTH2_LOGIN_REDIRECT;
  },
  scopes: ['openid', 'profile'],
  additionalParameters: { prompt: 'login' },
};
