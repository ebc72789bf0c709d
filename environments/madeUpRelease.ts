import production from './production.json';

/** Made-up values, by a pattern for the name of the setting. */
const madeUp: [RegExp, string][] = [
  [/^GOOGLE_SERVICES_/, 'package.json'],
  [/^(ORVO_URL_ORIGIN|BRANCH_LIVE_DOMAIN)$/, 'https://www.operator.test/'],
  [/_(URL|ORIGIN|ENDPOINT|ISSUER)$/, 'https://www.operator.test'],
];

/**
 * Environment variables for a release that is only bundled to check it. The release cannot connect
 * to any service.
 */
export const madeUpRelease: Record<string, string> = {
  ENVIRONMENT: 'production',
  ...Object.fromEntries(
    Object.entries(production)
      .filter(([, text]) => text === null)
      .map(([name]) => [name, madeUp.find(([names]) => names.test(name))?.[1] ?? '1']),
  ),
};
