import { useAppSelector } from 'core/store';
import { useNewHub } from '../useNewHub';
import { getLandingPageForProduct } from './getLandingPageForProduct';

/** The customer's new hub, and where its guide starts. */
export function useInstallation(options?: { enabled: boolean }) {
  const locale = useAppSelector(({ user }) => user.locale);
  const hub = useNewHub(options);
  return { ...hub, firstStep: getLandingPageForProduct({ products: hub.products, locale }) };
}
