import { useQueryClient } from '@tanstack/react-query';
import { KovaRemoteConfig } from 'config/remote';
import { KovaEnvironmentVariables } from 'config/settings';
import { selectCustomer } from 'core/customer';
import { getQueryConfigValues } from 'core/gateway/cache/queryClient';
import { useUserProfileQuery } from 'core/operations/userProfile.generated';
import { useAppSelector } from 'core/store';
import {
  CAN_ACCESS_KOVA_BB_SCREEN,
  CAN_ACCESS_KOVA_OVERRIDE,
  CAN_ACCESS_KOVA_TV_SCREEN,
  hasPermission,
} from 'helpers/permissions';
import { device } from 'platform/device';
import type { Fact } from '../shared/FactList';
import { convertBooleanToString, yesNo } from '../shared/yesNo';
import { useCorvaneDebugInfo } from './useCorvaneDebugInfo';
import { useIdentifiers } from './useIdentifiers';

const MISSING = '-';

const { getValue, getBoolean } = KovaEnvironmentVariables;
const trueFalse = convertBooleanToString();

/** Returns all rows of the screen, in order. */
export function useDebugFacts(): Fact[] {
  const { data: customer } = useUserProfileQuery({}, { select: selectCustomer });
  const tokens = useAppSelector(({ auth }) => auth.tokens);
  const user = useAppSelector((state) => state.user);
  const consentId = useAppSelector(({ appStatus }) => appStatus.sourcePointConsentID);
  const { queries } = useQueryClient().getDefaultOptions();
  const ids = useIdentifiers();
  const homeWifi = useCorvaneDebugInfo();

  const permission = (id: string): Fact => [
    id,
    yesNo(hasPermission(user.additionalPermissions, id)),
  ];

  return [
    ['Platform', `${device.brand} ${device.model}`],
    ['OS Version', device.systemVersion],
    ['App Name', device.appName],
    ['Version', device.version],
    ['Build Number', device.buildNumber],
    ['Google Play Services', yesNo(device.hasGoogleServices)],
    ['Huawei Services', yesNo(device.hasHuaweiServices)],
    ['Customer Account Number', customer?.accounts.zelt?.accountNumber ?? MISSING],
    ['User Email Address', customer?.contactDetails.email ?? MISSING],
    ['Experiments Enabled', yesNo(KovaRemoteConfig.FEATURE_FLAG_ENABLE_EXPERIMENTS)],
    ['Send Tracking ID to Vantor', yesNo(KovaRemoteConfig.FEATURE_FLAG_SEND_TRACKING_ID_TO_VANTOR)],
    ['VANTOR_API_URL', getValue('VANTOR_API_URL')],
    ['ORVO_CONTENT_API_URL', getValue('ORVO_CONTENT_API_URL')],
    ['ORVO_CONTENT_ENVIRONMENT', getValue('ORVO_CONTENT_ENV')],
    ['KOVA_SERVICES_URL', getValue('KOVA_SERVICES_URL')],
    ['CAN_ACCESS_KOVA', yesNo(user.canAccessApp)],
    permission(CAN_ACCESS_KOVA_OVERRIDE),
    permission(CAN_ACCESS_KOVA_TV_SCREEN),
    permission(CAN_ACCESS_KOVA_BB_SCREEN),
    ['CAN_SIGN_CCA', yesNo(user.canSignCCA)],
    ['Airship ChannelID', ids.channelId || MISSING],
    ['Airship Named User', tokens?.airshipUserId],
    ['Airship uaUserToken', ids.uaUserToken],
    ['Profile Tracking ID', ids.trackingId],
    ['Target Marketing Identifiers', ids.visitorId ?? MISSING],
    ['SourcePoint ID', consentId],
    ['Query Client - garbage collection Time', String(queries?.gcTime ?? 'unknown')],
    ['Query Client - Stale Time', String(queries?.staleTime ?? 'unknown')],
    ['Query Client - Cache Persistance', trueFalse(getQueryConfigValues().persistOffline)],
    ['Experimental Features', trueFalse(getBoolean('KOVA_EXPERIMENTAL_FEATURES'))],
    ...homeWifi,
    ['PartyID', tokens?.partyID],
  ];
}
