import { Pod } from 'content/pod';
import { BannerTile } from 'design/tiles';
import { elements, sections } from 'helpers/analyticsKeys';
import { ScreenNames } from 'helpers/screens';
import { HubIcon } from '../../network/model';
import { useCorvNavigation } from '../../network/opening';

/** Invites a customer with a new hub to set it up. */
export function HubOnboardingEntry() {
  const { navigate } = useCorvNavigation();
  return (
    <Pod
      podKey=".hubOnboardingEntry"
      analyticsName={sections.hubOnboardingEntryTile}
      marginTopSize="l"
      showGutter
    >
      {({ getText }) => (
        <BannerTile
          icon={HubIcon}
          heading={getText().heading}
          subheading={getText().sub_heading}
          body={getText().body}
          gradientStyle="bbPrimaryGradient"
          analyticsElement={elements.hubOnboardingEntryTile}
          onPress={() =>
            navigate(ScreenNames.MODAL_NAVIGATOR, { screen: ScreenNames.CORV_ONBOARDING_NAVIGATOR })
          }
          testID="hub-onboarding-entry-tile"
        />
      )}
    </Pod>
  );
}
