import { useEffect } from 'react';

const setPageHidden = (isHidden: boolean) => {
  document.documentElement.style.display = isHidden ? 'none' : '';
};
const hidePage = () => setPageHidden(true);
const reloadIfKept = ({ persisted }: PageTransitionEvent) =>
  persisted ? location.reload() : setPageHidden(false);

/**
 * Reloads the app when the customer returns to it with the browser's Back. Safari keeps a page in
 * memory when the customer leaves it, and shows it again. By then, another customer may have signed
 * in, and the old page would sign them out.
 */
export function useReloadAfterBack() {
  useEffect(() => {
    addEventListener('pagehide', hidePage);
    addEventListener('pageshow', reloadIfKept);
    return () => {
      removeEventListener('pagehide', hidePage);
      removeEventListener('pageshow', reloadIfKept);
    };
  }, []);
}
