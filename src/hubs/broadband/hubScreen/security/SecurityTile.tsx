import { CmsPageVariant } from 'content/page';
import { Pod, PodSection, SectionText } from 'content/pod';
import { getLoadState } from 'core/loading/getLoadState';
import { useIsOutdated } from 'core/loading/useIsOutdated';
import { useCorvAdvancedSecurityQuery } from 'core/operations/homeWifi/corvAdvancedSecurity.generated';
import { LoadingSpinner } from 'design/spinners';
import { UtilityTile } from 'design/tiles';
import { elements } from 'helpers/analyticsKeys';
import { ScreenNames } from 'helpers/screens';
import { useState } from 'react';
import { selectAdvancedSecurity } from '../../network/model/AdvancedSecurity';
import { useCorvNavigation } from '../../network/opening';
import { getSecurityState } from './getSecurityState';
import { SecurityIcon } from './SecurityIcon';

/** The key of both the CMS page and its only content pod. */
const CONTENT_KEY = 'zuviz3.corv.advancedSecurity';
const queryKey = useCorvAdvancedSecurityQuery.getKey({});

export function SecurityTile() {
  const { navigate } = useCorvNavigation();
  const security = useCorvAdvancedSecurityQuery({}, { select: selectAdvancedSecurity });
  const { isLoading, isError } = getLoadState(security);
  const { data } = security;
  const state = getSecurityState(data);
  const threatCount = String(data?.activeThreatsCount ?? 0);

  const [visitedAt, setVisitedAt] = useState(0);
  const isOutdated = useIsOutdated(queryKey);
  // After a visit to the page where the customer can change the state, the old one may be wrong.
  const isUnknown = isOutdated && security.dataUpdatedAt < visitedAt && !security.isError;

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
                isLoading={isUnknown}
                gradientStyle="bbPrimaryGradient"
                analyticsElement={elements.advancedSecurity}
                onPress={() => {
                  const { text = '', url = '' } = getCta('.cta') ?? {};
                  setVisitedAt(Date.now());
                  navigate(ScreenNames.WEB_VIEW_MODAL, { title: text, url });
                }}
                testID="advanced-security-tile"
              >
                {!isUnknown && <SectionText component="sub_heading" type="body2" />}
              </UtilityTile>
            )}
          </PodSection>
        </Pod>
      )}
    </CmsPageVariant>
  );
}
