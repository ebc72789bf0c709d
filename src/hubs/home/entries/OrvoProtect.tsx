import { useNavigation } from '@react-navigation/native';
import { KovaRemoteConfig } from 'config/remote';
import { Pod } from 'content/pod';
import { StylableSection } from 'design/press';
import { OrvoProtectTile } from 'design/tiles';
import { sections } from 'helpers/analyticsKeys';
import { ScreenNames } from 'helpers/screens';
import { ValidAppActions } from 'webPages/actions/urlAction';
import { useKOVAURLHandler } from 'webPages/actions/useKOVAURLHandler';

const ctaKey = 'zuviz3.orvoProtect.currentlyProtect';

/** Opens the home insurance, which is sold only in the United Kingdom. */
export function OrvoProtect({ isROI }: { isROI: boolean }) {
  const { navigate } = useNavigation();
  const follow = useKOVAURLHandler();

  // If the Smart Home tab is switched on, the app has no Protect tab, so the URL from content is
  // opened instead.
  const open = (url: string) =>
    KovaRemoteConfig.FEATURE_FLAG_ENABLE_SMART_HOME_TAB_BAR
      ? follow({ id: ctaKey, type: ValidAppActions.OPEN_IN_APP, url })
      : navigate(ScreenNames.PROTECT_NAVIGATOR);

  if (isROI) return null;
  return (
    <StylableSection name={sections.orvoProtect} showGutter marginTopSize="l" isAnimated>
      <Pod podKey="zuviz3.orvoProtect">
        {({ getText, getMediaUrlByIndex, getCtaURL }) => (
          <OrvoProtectTile
            heading={getText().heading}
            subHeading={getText().sub_heading}
            imageUrl={getMediaUrlByIndex(0)}
            onPress={() => open(getCtaURL(ctaKey))}
          />
        )}
      </Pod>
    </StylableSection>
  );
}
