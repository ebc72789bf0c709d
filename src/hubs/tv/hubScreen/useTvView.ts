import { useRemoteSetting } from 'config/remote/useRemoteSetting';
import { selectPodByKey } from 'content/page';
import { useContentStackPageVariant } from 'content/queries';
import { useGate } from 'core/changes/useGate';
import { isUnknown, selectUserProfile } from 'core/customer';
import { getLoadState } from 'core/loading/getLoadState';
import { useOnFocus } from 'core/loading/useOnFocus';
import { useUserProfileQuery } from 'core/operations/userProfile.generated';
import { useAppSelector } from 'core/store';
import { LabsFeature } from 'core/store/labsPreferencesSlice';
import { CAN_ACCESS_KOVA_TV_SCREEN, hasPermission } from 'helpers/permissions';
import { ScreenRegistry } from 'helpers/screens';
import { useIsConnected } from 'platform/network/useIsConnected';
import { useLabsFeatures } from 'telemetry/labs/useLabsFeatures';
import { selectCtaByKey } from '../shared/selectCtaByKey';
import { withQuery } from '../shared/urls';
import { decideCustomerView, decideTvView, type Facts, holdsActiveBox } from './decideTvView';

/** Returns the view that the TV tab shows, and the data for it. */
export function useTvView() {
  const { isConnected } = useIsConnected();
  const permissions = useAppSelector(({ user }) => user.additionalPermissions);
  // The tab may be showing a web page in which the customer is placing an order.
  const isProspectNative = useGate(useRemoteSetting('FEATURE_FLAG_TV_PROSPECT_NATIVE'));
  const isNativeForAll = useGate(useRemoteSetting('FEATURE_FLAG_NATIVE_VENDRA_JOURNEY'));
  const labs = useLabsFeatures();
  const page = useContentStackPageVariant(ScreenRegistry.TV_SCREEN.cmsKey);
  const query = useUserProfileQuery({}, { select: selectUserProfile });

  const profile = query.data;
  const links = selectPodByKey(page.data, 'zuviz3.tv.responsiveLinks');
  // The store receives the permissions a moment after the profile that contains them.
  const awaitsPermissions = !permissions && !!profile?.identity?.permissions;
  const { portfolio } = profile ?? {};
  // The products determine which pages a TV customer sees.
  const lacksProducts = !!portfolio?.tv && portfolio.products === undefined;
  const isMissing = !!profile && (isUnknown(portfolio, ['tv', 'zelt']) || lacksProducts);
  const failed = isMissing ? query : [query, page].find((it) => getLoadState(it).isError);

  // The tab cannot show anything without the links from the content page.
  useOnFocus(() => {
    if (!links) page.refetch({ cancelRefetch: false });
  });

  const customer =
    profile && !isMissing && !awaitsPermissions
      ? {
          hasTv: !!profile.hasTv,
          hasZelt: !!profile.hasZelt,
          hasActiveBox: holdsActiveBox(portfolio?.products),
          isBasePackActive: profile.isBasePackActive,
          mayAccessTv: hasPermission(permissions, CAN_ACCESS_KOVA_TV_SCREEN),
        }
      : undefined;
  const facts: Facts = {
    isConnected,
    isLoading: [query, page].some((it) => getLoadState(it).isLoading) || awaitsPermissions,
    isError: !!failed,
    customer,
    hasLinks: !!links,
    isProspectNative,
    isNativeJourneyEnabled: isNativeForAll || !!labs[LabsFeature.NATIVE_VENDRA],
  };
  const shopUrl = selectCtaByKey(links, 'zuviz3.tv.vendraResponsiveLink')?.url;

  return {
    view: decideTvView(facts),
    /** The view that will be shown once the content page has loaded. */
    nextView: page.isPending && customer ? decideCustomerView(customer, facts) : undefined,
    profile,
    refetchProfile: query.refetch,
    error: failed?.error,
    retry: failed && (() => void failed.refetch()),
    retryPage: () => void page.refetch(),
    prospectUrl: selectCtaByKey(links, 'zuviz3.tv.prospectResponsiveLink')?.url,
    shopUrl:
      shopUrl && profile?.isRoiCustomer
        ? withQuery(shopUrl, 'forcedFeatures=contracts:false')
        : shopUrl,
  };
}
