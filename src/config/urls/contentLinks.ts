import { isDefined } from 'helpers/values';

const kovav2UrlEnvironmentLookups: Partial<Record<string, string>> = {
  dev: 'my-orvo-app-v2-dev',
  preview: 'my-orvo-app-v2-preview',
  prod: 'my-orvo-app-v2-prod',
};

type LinkOverride = Partial<Record<string, { url?: string | null } | null>>;

/** Returns the address that replaces a content link in one environment. */
export function KOVAV2LinkOverrides(
  environment: string | undefined,
  url: string,
  overrides?: readonly LinkOverride[] | null,
): string {
  const field = kovav2UrlEnvironmentLookups[environment ?? ''];
  if (!field) return url;
  return overrides?.find((override) => isDefined(override[field]))?.[field]?.url || url;
}
