import { useNavigation } from '@react-navigation/native';
import { CmsSuccessModal } from 'content/modals/success/CmsSuccessModal';
import { useLocationName } from 'core/dataLayer/useLocationName';
import { useAppSelector } from 'core/store';
import { screens, UNTITLED_ANALYTICS_ELEMENT } from 'helpers/analyticsKeys';
import { ScreenNames } from 'helpers/screens';
import { type ComponentProps, useEffect, useEffectEvent } from 'react';
import { navigateTo } from 'webPages/links/screensInTabs';
import { useLookUpPartyId } from './useLookUpPartyId';
import { useReportLinkingScreen } from './useReportLinkingScreen';

/**
 * Returns a new action each time, because the navigation library ignores params that it has already
 * followed.
 */
const goToRefreshedHome = () =>
  navigateTo(ScreenNames.HOME_NAVIGATOR, {
    screen: ScreenNames.HOME_SCREEN,
    params: { shouldRefreshUserData: true },
  });

type Props = Pick<ComponentProps<typeof CmsSuccessModal>, 'route'>;

export function PartyIdAccountLinkingSuccessModal({ route }: Props) {
  const { trackedScreen = UNTITLED_ANALYTICS_ELEMENT } = route.params ?? {};
  const navigation = useNavigation();
  const location = useLocationName(ScreenNames.PARTY_ID_ACCOUNT_LINKING_SUCCESS_MODAL);
  const lookUpPartyId = useLookUpPartyId(location);
  const isSignedIn = useAppSelector(
    ({ auth }) => !!auth.tokens && !!auth.oAuth2Tokens?.accessToken,
  );
  useReportLinkingScreen(location, trackedScreen);

  // Called for the button, the cross and a swipe back. Not awaited, because the party id may arrive
  // after Home has opened.
  const handleClose = useEffectEvent(() => {
    lookUpPartyId(trackedScreen === screens.partyIdAccountLinkingMobileSuccess);
  });
  useEffect(() => navigation.addListener('beforeRemove', () => handleClose()), [navigation]);

  const finish = () => isSignedIn && navigation.dispatch(goToRefreshedHome());

  return <CmsSuccessModal route={route} onPress={finish} />;
}
