import type { SignIn, TokenSet } from './port';

/** What the provider was asked, and what it hands out next. */
export const provider = {
  asked: [] as [request: keyof SignIn, token?: string][],
  tokens: { accessToken: 'access', refreshToken: 'refresh' } as TokenSet,
};

export const signIn: SignIn = {
  async authorise() {
    provider.asked.push(['authorise']);
    return provider.tokens;
  },
  async refresh(_, refreshToken) {
    provider.asked.push(['refresh', refreshToken]);
    return provider.tokens;
  },
  async revoke(_, token) {
    provider.asked.push(['revoke', token]);
  },
  takeTurns: (work) => work(),
};
