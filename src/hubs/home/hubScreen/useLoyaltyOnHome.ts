import { useNavigation } from '@react-navigation/native';
import { isVipTierName, type vipPartySelector } from 'core/loyalty';
import { useAppSelector } from 'core/store';
import { ScreenNames } from 'helpers/screens';
import { useCallback, useMemo } from 'react';

/** Returns the props of the loyalty sections. */
export function useLoyaltyOnHome(tenure?: ReturnType<typeof vipPartySelector>, name = '') {
  const { navigate } = useNavigation();
  const hasPartyId = useAppSelector(({ auth }) => !!auth.tokens?.partyID);

  return {
    vipInfo: useMemo(() => ({ ...tenure, name }), [tenure, name]),
    maySeeRewards: hasPartyId && isVipTierName(tenure?.tier?.name),
    openVipTab: useCallback(() => navigate(ScreenNames.VIP_SCREENS_NAVIGATOR), [navigate]),
  };
}
