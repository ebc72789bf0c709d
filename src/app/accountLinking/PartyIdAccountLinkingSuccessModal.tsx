import { useNavigation } from '@react-navigation/native';
import { CmsSuccessModal } from 'content/modals/success/CmsSuccessModal';
import { useLocationName } from 'core/dataLayer/useLocationName';
import { useAppSelector } from 'core/store';
import { screens, UNTITLED_ANALYTICS_ELEMENT } from 'helpers/analyticsKeys';
import { ScreenNames } from 'helpers/screens';
import { type ComponentProps, useEffect, useEffectEvent, useRef } from 'react';
import { navigateTo } from 'webPages/links/screensInTabs';
import { useLookUpPartyId } from './useLookUpPartyId';
import { useReportLinkingScreen } from './useReportLinkingScreen';

const toRefreshedHome = navigateTo(ScreenNames.HOME_NAVIGATOR, {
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
  const hasLookedUp = useRef(false);
  useReportLinkingScreen(location, trackedScreen);

  function lookUpOnce() {
    if (hasLookedUp.current) return;
    hasLookedUp.current = true;
    lookUpPartyId(trackedScreen === screens.partyIdAccountLinkingMobileSuccess);
  }

  function finish() {
    if (!isSignedIn) return;
    // Not awaited, because the party id may arrive after Home has opened.
    lookUpOnce();
    navigation.dispatch(toRefreshedHome);
  }

  // Customers can also close the screen with its cross.
  const handleClose = useEffectEvent(lookUpOnce);
  useEffect(() => () => handleClose(), []);

  return <CmsSuccessModal route={route} onPress={finish} />;
}
