import { smartHome } from 'config/copy/smartHome';
import { PageVariantLiteContext } from 'content/page/PageVariantLite';
import { ScreenWithHeader } from 'design/frames';
import { Pieces } from 'design/lists/Rows';
import { StylableSection } from 'design/press';
import { hubs } from 'helpers/analyticsKeys';
import { type PropsWithChildren, useContext } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { TileList } from 'telemetry/analytics/tiles';
import { useHubReport } from 'telemetry/analytics/useHubReport';

type Props = PropsWithChildren<{
  analyticsKey: string;
  /** All tiles of the screen, once every section has loaded. */
  tiles: TileList | false | undefined;
  style: StyleProp<ViewStyle>;
  testID: string;
}>;

/** Shows the loading and error states of the screen's content page, and reports each visit. */
export function SmartHomeFrame({ analyticsKey, tiles, style, testID, children }: Props) {
  const { isLoading, pageVariant, error, refetch } = useContext(PageVariantLiteContext);
  // The page may not have been published.
  const isError = !isLoading && !pageVariant;
  useHubReport(hubs.smartHome, analyticsKey, !isLoading && !isError && tiles && { tiles });

  return (
    <ScreenWithHeader
      {...{ isLoading, isError, error, testID }}
      title={smartHome.title}
      retry={() => refetch()}
      spacing="none"
      fullPage
    >
      <StylableSection name={analyticsKey} style={style}>
        <Pieces>{children}</Pieces>
      </StylableSection>
    </ScreenWithHeader>
  );
}
