import production from './production.json';

/** By the shape of a setting's name. */
const madeUp: [RegExp, string][] = [
  [/^GOOGLE_SERVICES_/, 'package.json'],
  [/^(ORVO_URL_ORIGIN|BRANCH_LIVE_DOMAIN)$/, 'https://www.operator.test/'],
  [/_(URL|ORIGIN|ENDPOINT|ISSUER)$/, 'https://www.operator.test'],
];

/** A shell from which a release can be bundled, for the checks. It would reach no service. */
export const madeUpRelease: Record<string, string> = {
  ENVIRONMENT: 'production',
  ...Object.fromEntries(
    Object.entries(production)
      .filter(([, text]) => text === null)
      .map(([name]) => [name, madeUp.find(([names]) => names.test(name))?.[1] ?? '1']),
  ),
};
