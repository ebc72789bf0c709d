import { tv } from 'config/copy/tv';
import { ScreenWithHeader, ScreenWithLoading } from 'design/frames';
import { TVProspectNative } from '../prospect/landing/TVProspectNative';
import { StandardTV } from '../standard/StandardTV';
import { TVScreenProspect } from '../webPages/TVScreenProspect';
import { TVScreenVendraResponsive } from '../webPages/TVScreenVendraResponsive';
import { useTvView } from './useTvView';
import { Vendra } from './vendra/Vendra';

/** The TV tab: a hub for those who have television, and sales pages for everyone else. */
export function TVScreen() {
  const { view, comingView, profile, refetchProfile, retry, prospectUrl, shopUrl } = useTvView();
  const hasZelt = !!profile?.hasZelt;

  switch (view) {
    case 'offline':
      // Without a network, a frame that waits shows the offline warning below its header.
      return <ScreenWithHeader title={tv.title} isLoading retry={retry} />;
    case 'loading':
      return <ScreenWithLoading title={tv.title} message={tv.refreshingPackages.message} />;
    case 'error':
      return <ScreenWithHeader title={tv.title} isError retry={retry} />;
    case 'nothing':
      // The native hub sends for its own answers meanwhile.
      return comingView === 'nativeVendra' && <Vendra isZeltCustomer={hasZelt} isHeldBack />;
    case 'nativeProspect':
      return <TVProspectNative />;
    case 'webProspect':
      return <TVScreenProspect url={prospectUrl} {...{ hasZelt, refetchProfile }} />;
    case 'standard':
      return profile && <StandardTV portfolio={profile} refetchProfile={refetchProfile} />;
    case 'nativeVendra':
      return <Vendra isZeltCustomer={hasZelt} />;
    case 'webVendra':
      return <TVScreenVendraResponsive url={shopUrl} />;
  }
}
