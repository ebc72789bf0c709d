import { mobile } from 'config/copy/mobile';
import { isUnknown } from 'core/customer';
import { getLoadState } from 'core/loading/getLoadState';
import { ScreenWithHeader, ScreenWithLoading } from 'design/frames';
import { ProjectTandem } from '../prospect/ProjectTandem';
import { MobileExisting } from './MobileExisting';
import { useProfile } from './useMobileScreenData';

/** The Mobile tab: the hub for customers who have mobile, and the sales page for everyone else. */
export function MobileScreen() {
  const profile = useProfile();
  const { isLoading, isError } = getLoadState(profile);

  if (isLoading) return <ScreenWithLoading title={mobile.title} message={mobile.loading} />;
  if (isError || isUnknown(profile.data?.portfolio, ['mobile'])) {
    return (
      <ScreenWithHeader
        title={mobile.title}
        isError
        error={profile.error}
        retry={() => profile.refetch()}
      />
    );
  }
  return profile.data?.hasMobile ? <MobileExisting /> : <ProjectTandem />;
}
