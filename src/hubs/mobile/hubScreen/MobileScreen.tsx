import { mobile } from 'config/copy/mobile';
import { ScreenWithHeader, ScreenWithLoading } from 'design/frames';
import { ProjectTandem } from '../prospect/ProjectTandem';
import { MobileExisting } from './MobileExisting';
import { useProfile } from './useMobileScreenData';

/** The Mobile tab: the hub for those who have mobile, and the sales page for everyone else. */
export function MobileScreen() {
  const { data, isPending, isLoadingError, error, refetch } = useProfile();

  if (isPending) return <ScreenWithLoading title={mobile.title} message={mobile.loading} />;
  if (isLoadingError) {
    return <ScreenWithHeader title={mobile.title} isError error={error} retry={() => refetch()} />;
  }
  return data?.hasMobile ? <MobileExisting /> : <ProjectTandem />;
}
