import { useIsFocused } from '@react-navigation/native';
import { CmsModal } from 'content/frames';
import { Pod } from 'content/pod';
import { useCorvane } from 'core/homeWifi/useCorvane';
import { SolidAlert } from 'design/icons';
import { useRedirect } from 'design/navigation/useRedirect';
import { StatusLayout } from 'design/status';
import { ScreenNames, ScreenRegistry } from 'helpers/screens';
import { useCorvNavigation } from '../network/opening';

/** Shown to customers who want to add a Wi-Fi pod before their hub is set up. */
export function HubInactive() {
  const { onboardingNav, close } = useCorvNavigation();
  const isFocused = useIsFocused();
  // The hub set-up opens above this page, so close the page when the customer returns from there.
  useRedirect(close, useCorvane().isHubReady && isFocused);

  return (
    <CmsModal cmsKey={ScreenRegistry.CORV_HUB_INACTIVE_MODAL} disableScroll>
      <Pod podKey=".pod">
        {({ getText, getCta }) => (
          <StatusLayout
            icon={SolidAlert}
            iconSize={32}
            iconState="attention"
            title={getText().sub_heading}
            titleType="display5"
            bodyText={getText().body}
            bodyTextType="screenSubHeading"
            buttonText={getCta('installHub')?.text}
            onPress={() => onboardingNav({ screen: ScreenNames.CORV_HUB_ONBOARDING_LANDING_MODAL })}
            hideLogout
            containerStyle={{ justifyContent: 'flex-start' }}
            testID="hub-inactive"
          />
        )}
      </Pod>
    </CmsModal>
  );
}
