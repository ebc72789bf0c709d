import { CmsPageVariant } from 'content/page';
import { Pod } from 'content/pod';
import { useTimeDependentCorvane } from 'core/homeWifi/useCorvane';
import { getLoadState } from 'core/loading/getLoadState';
import { LoadingSpinner } from 'design/spinners/LoadingSpinner';
import { themed, useThemedStyles } from 'design/theme';
import { IconText } from 'design/tiles';
import { ScreenRegistry } from 'helpers/screens';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useCorvContext, usePlatformStatus } from '../../network/provider';

type Props = {
  /** Rendered once the hub is ready. */
  children?: ReactNode;
  activatingComponents?: ReactNode;
  /** Rendered if the hub is neither ready nor being activated. */
  noEntitlements?: ReactNode;
};

/** Renders what suits the state of the customer's hub. The first match wins. */
export function CorvEntitlementsWrapper({ children, activatingComponents, noEntitlements }: Props) {
  const { corvQuery } = useCorvContext();
  const { isCorvaneCustomer, isHubReady, isHubActivating } = useTimeDependentCorvane();
  const platform = usePlatformStatus();
  const { isLoading, isError } = getLoadState(corvQuery);

  if (isError) return <HubError />;
  if (!isCorvaneCustomer) return null;
  // Until the hub is ready, the query is disabled and would count as loading forever.
  if (isLoading && corvQuery.isEnabled) return <HubLoading />;
  if (children && isHubReady) return children;
  if (platform === 'failed') return <HubError />;
  if (platform === 'pending') return <HubLoading />;
  if (activatingComponents && isHubActivating) return activatingComponents;
  return isHubReady ? null : noEntitlements;
}

function HubLoading() {
  const styles = useThemedStyles(createStyles);
  return (
    <View style={styles.awaited} testID="hub-awaited">
      <LoadingSpinner />
    </View>
  );
}

function HubError() {
  const styles = useThemedStyles(createStyles);
  return (
    <CmsPageVariant cmsPageKey={ScreenRegistry.BROADBAND_HUB_SCREEN.cmsKey}>
      <Pod podKey=".corvVantorError" marginTopSize="l" showGutter>
        {({ getText }) => (
          <IconText
            text={getText().body}
            iconSize={16}
            iconAlign="top"
            iconStyle={styles.icon}
            style={styles.panel}
            testID="hub-error"
          />
        )}
      </Pod>
    </CmsPageVariant>
  );
}

const createStyles = themed(({ spacing }) => ({
  awaited: { marginTop: spacing.l, padding: spacing.xl },
  panel: { padding: spacing.m },
  icon: { marginTop: spacing.xs },
}));
