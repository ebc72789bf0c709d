import { KovaRemoteConfig, readNames } from 'config/remote';
import { EN_IE } from 'helpers/locales';

export const isIrishLocale = (locale: string) => locale.toLowerCase() === EN_IE.toLowerCase();

export const readAllowedHosts = () => readNames(KovaRemoteConfig.ALLOWED_HOSTS);

/** Returns which addresses pages may open, for customers with this locale. */
export const readUrlPolicy = (locale: string) => ({
  allowedHosts: readAllowedHosts(),
  allowedSchemes: readNames(KovaRemoteConfig.ALLOWED_SCHEMES),
  deniedPaths: [
    ...readNames(KovaRemoteConfig.DENIED_PATHS),
    ...(isIrishLocale(locale) ? readNames(KovaRemoteConfig.DENIED_ROI_PATHS) : []),
  ],
});

export type UrlPolicy = ReturnType<typeof readUrlPolicy>;
