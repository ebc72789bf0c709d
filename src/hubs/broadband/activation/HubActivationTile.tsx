import { CmsPageVariant } from 'content/page';
import { Pod } from 'content/pod';
import { useTimeDependentCorvane } from 'core/homeWifi/useCorvane';
import { useAppDispatch } from 'core/store';
import { actions, CorvaneUserInteractionKey } from 'core/store/corvaneSlice';
import { ThemedIcon, TickInDisc } from 'design/icons';
import { StylableSection } from 'design/press';
import { Text } from 'design/text';
import { labelOnPhones } from 'design/text/accessibleName';
import { UtilityTile } from 'design/tiles';
import { elements, sections } from 'helpers/analyticsKeys';
import { ScreenNames, ScreenRegistry } from 'helpers/screens';
import type { ComponentProps } from 'react';
import { useCorvNavigation } from '../network/opening';
import { usePlatformStatus } from '../network/provider';
import { HubActivitySpinner } from '../network/status/HubActivitySpinner';

const pageKey = ScreenRegistry.BROADBAND_HUB_SCREEN.cmsKey;

/** Shown on the Broadband tab while a new hub is activating, and when it is ready. */
export function HubActivationTile() {
  const corvane = useTimeDependentCorvane();
  const platform = usePlatformStatus();

  // A hub that is not online weeks after the start is most likely another one, still in its box.
  const isPluggedIn = corvane.isCorvaneAccountActivated || corvane.isWithinFeatureOnboardingWindow;
  // Until the home Wi-Fi platform has responded, a working hub looks like one that is still
  // activating, so render nothing.
  if (corvane.isHubActivating) return platform === 'known' && isPluggedIn && <HubActivatingTile />;
  return corvane.showActivatedTile && <HubActivatedTile />;
}

function HubActivatingTile() {
  const { onboardingNav } = useCorvNavigation();
  return (
    <CmsPageVariant cmsPageKey={pageKey} alwaysRender>
      <News
        podKey=".hub-activating-tile"
        iconComponent={<HubActivitySpinner />}
        analyticsElement={elements.hubActivatingTile}
        onPress={() => onboardingNav({ screen: ScreenNames.CORV_HUB_ACTIVATING_MODAL })}
        sectionTestID="corvane-activating-tile"
        testID="hub-activating-tile"
      />
    </CmsPageVariant>
  );
}

function HubActivatedTile() {
  const dispatch = useAppDispatch();
  const { onboardingNav } = useCorvNavigation();

  function open() {
    const key = CorvaneUserInteractionKey.SEEN_HUB_ACTIVATION_SUCCESS_TILE;
    dispatch(actions.setUserInteraction({ key }));
    // Not the success screen itself, because this route also knows the one for a replaced hub.
    onboardingNav({ screen: ScreenNames.CORV_HUB_ACTIVATING_MODAL });
  }

  return (
    <CmsPageVariant cmsPageKey={pageKey}>
      <News
        podKey=".hub-activated-tile"
        iconComponent={<ThemedIcon Icon={TickInDisc} size={32} state="positive" />}
        analyticsElement={elements.hubActivationSuccessTile}
        onPress={open}
        isNamedByBody
        sectionTestID="corvane-activated-tile"
        testID="hub-activation-success"
      />
    </CmsPageVariant>
  );
}

type NewsProps = Omit<ComponentProps<typeof UtilityTile>, 'title'> & {
  podKey: string;
  isNamedByBody?: boolean;
  sectionTestID: string;
};

const News = ({ podKey, isNamedByBody, sectionTestID, ...tile }: NewsProps) => (
  <Pod podKey={podKey}>
    {({ getText }) => (
      <StylableSection
        name={sections.corvaneActivationTile}
        showGutter
        marginTopSize="l"
        testID={sectionTestID}
      >
        <UtilityTile
          {...tile}
          title={getText().heading}
          gradientStyle="broadbandPrimary"
          accessibilityLabel={isNamedByBody ? labelOnPhones(getText().body) : undefined}
        >
          <Text type="body2">{getText().body}</Text>
        </UtilityTile>
      </StylableSection>
    )}
  </Pod>
);
