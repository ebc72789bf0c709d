import { useIsFocused } from '@react-navigation/native';
import { CmsModal } from 'content/frames';
import { Pod } from 'content/pod';
import { useCorvane } from 'core/homeWifi/useCorvane';
import { SolidAlert } from 'design/icons';
import { StatusLayout } from 'design/status';
import { ScreenNames, ScreenRegistry } from 'helpers/screens';
import { useCorvNavigation, useRedirect } from '../network/opening';

/** For a customer who wants a pod before their hub is set up. */
export function HubInactive() {
  const { onboardingNav, close } = useCorvNavigation();
  const isFocused = useIsFocused();
  // The set-up opens above this page, and comes back to it.
  useRedirect(close, useCorvane().isCorvaneAccountActivated && isFocused);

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
