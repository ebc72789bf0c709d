import { CmsPageVariant } from 'content/page';
import { Pod, PodSection, SectionText } from 'content/pod';
import { getLoadState } from 'core/loading/getLoadState';
import { useCorvAdvancedSecurityQuery } from 'core/operations/homeWifi/corvAdvancedSecurity.generated';
import { LoadingSpinner } from 'design/spinners';
import { UtilityTile } from 'design/tiles';
import { elements } from 'helpers/analyticsKeys';
import { ScreenNames } from 'helpers/screens';
import { selectAdvancedSecurity } from '../../network/model/AdvancedSecurity';
import { useCorvNavigation } from '../../network/opening';
import { getSecurityState } from './getSecurityState';
import { SecurityIcon } from './SecurityIcon';

/** The key of both the CMS page and its only content pod. */
const CONTENT_KEY = 'zuviz3.corv.advancedSecurity';

export function SecurityTile() {
  const { navigate } = useCorvNavigation();
  const security = useCorvAdvancedSecurityQuery({}, { select: selectAdvancedSecurity });
  const { isLoading, isError } = getLoadState(security);
  const { data } = security;
  const state = getSecurityState(data);
  const threatCount = String(data?.activeThreatsCount ?? 0);

  // Without a response, the tile would invite customers to switch on what may already be on.
  if (isError) return null;
  return (
    <CmsPageVariant cmsPageKey={CONTENT_KEY}>
      {isLoading ? (
        <LoadingSpinner />
      ) : (
        <Pod podKey={CONTENT_KEY} fieldData={{ threatCount }}>
          <PodSection sectionKey={`.${state}`}>
            {({ getText, getCta }) => (
              <UtilityTile
                title={getText().heading}
                iconComponent={<SecurityIcon state={state} />}
                gradientStyle="bbPrimaryGradient"
                analyticsElement={elements.advancedSecurity}
                onPress={() => {
                  const { text = '', url = '' } = getCta('.cta') ?? {};
                  navigate(ScreenNames.WEB_VIEW_MODAL, { title: text, url });
                }}
                testID="advanced-security-tile"
              >
                <SectionText component="sub_heading" type="body2" />
              </UtilityTile>
            )}
          </PodSection>
        </Pod>
      )}
    </CmsPageVariant>
  );
}
