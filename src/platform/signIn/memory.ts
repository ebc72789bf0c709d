import { createSignIn } from './createSignIn';

/** The sample customer who signs in when a test shows the provider's page. */
export const visitor = { customer: 'amara' };

async function showPage(address: Promise<string>): Promise<string> {
  const body = new URLSearchParams(visitor).toString();
  const answer = await fetch(await address, { method: 'POST', body, redirect: 'manual' });
  return answer.headers.get('location') ?? '';
}

export const signIn = createSignIn({ showPage });
