import { tv } from 'config/copy/tv';
import { ScreenWithHeader, ScreenWithLoading } from 'design/frames';
import { TVProspectNative } from '../prospect/landing/TVProspectNative';
import { StandardTV } from '../standard/StandardTV';
import { TVScreenProspect } from '../webPages/TVScreenProspect';
import { TVScreenVendraResponsive } from '../webPages/TVScreenVendraResponsive';
import { useTvView } from './useTvView';
import { useCheckoutConfirmation } from './vendra/useCheckoutConfirmation';
import { Vendra } from './vendra/Vendra';

/** The TV tab: a hub for customers who have TV, and sales pages for everyone else. */
export function TVScreen() {
  const { view, nextView, profile, refetchProfile, error, retry, retryPage, prospectUrl, shopUrl } =
    useTvView();
  const hasZelt = !!profile?.hasZelt;
  const productsRef = useCheckoutConfirmation();

  switch (view) {
    case 'offline':
      // While offline, a loading frame shows the offline warning.
      return <ScreenWithHeader title={tv.title} isLoading retry={retry} />;
    case 'loading':
      return <ScreenWithLoading title={tv.title} message={tv.refreshingPackages.message} />;
    case 'error':
      return <ScreenWithHeader title={tv.title} isError error={error} retry={retry ?? retryPage} />;
    case 'loadingPage':
      // Mounts the native hub early, so that it can start its requests.
      return nextView === 'nativeVendra' ? (
        <Vendra isZeltCustomer={hasZelt} retryPage={retryPage} productsRef={productsRef} />
      ) : (
        <ScreenWithHeader title={tv.title} isLoading retry={retryPage} />
      );
    case 'nativeProspect':
      return <TVProspectNative />;
    case 'webProspect':
      return <TVScreenProspect url={prospectUrl} {...{ hasZelt, refetchProfile }} />;
    case 'standard':
      return profile && <StandardTV portfolio={profile} refetchProfile={refetchProfile} />;
    case 'nativeVendra':
      return <Vendra isZeltCustomer={hasZelt} productsRef={productsRef} />;
    case 'webVendra':
      return <TVScreenVendraResponsive url={shopUrl} />;
  }
}
