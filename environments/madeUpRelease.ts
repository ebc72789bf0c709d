import production from './production.json';

/** Values by the pattern of the setting's name. */
const madeUp: [RegExp, string][] = [
  [/^GOOGLE_SERVICES_/, 'package.json'],
  [/^(ORVO_URL_ORIGIN|BRANCH_LIVE_DOMAIN)$/, 'https://www.operator.test/'],
  [/_(URL|ORIGIN|ENDPOINT|ISSUER)$/, 'https://www.operator.test'],
];

/**
 * Environment variables with which a release can be bundled for the checks. It cannot connect to
 * any service.
 */
export const madeUpRelease: Record<string, string> = {
  ENVIRONMENT: 'production',
  ...Object.fromEntries(
    Object.entries(production)
      .filter(([, text]) => text === null)
      .map(([name]) => [name, madeUp.find(([names]) => names.test(name))?.[1] ?? '1']),
  ),
};
