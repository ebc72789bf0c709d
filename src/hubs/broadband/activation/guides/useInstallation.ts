import { useAppSelector } from 'core/store';
import { useNewHub } from '../useNewHub';
import { getLandingPageForProduct } from './getLandingPageForProduct';

/** Returns the customer's new hub and the first step of its installation guide. */
export function useInstallation(options?: { enabled: boolean }) {
  const locale = useAppSelector(({ user }) => user.locale);
  const hub = useNewHub(options);
  return { ...hub, firstStep: getLandingPageForProduct({ products: hub.products, locale }) };
}
