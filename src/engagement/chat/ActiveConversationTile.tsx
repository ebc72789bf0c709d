import { Pod } from 'content/pod';
import { useDataLayer } from 'core/dataLayer/useDataLayer';
import { useAppSelector } from 'core/store';
import { StylableSection } from 'design/press';
import { themed, useThemedStyles } from 'design/theme';
import { UtilityTile } from 'design/tiles';
import { elements, sections } from 'helpers/analyticsKeys';
import { EventAction } from 'helpers/events';
import { useEffect, useEffectEvent } from 'react';
import { getEntryPointFromStorage } from './entryPoint';
import { useOpenConversationWithEngagement } from './useOpenConversationWithEngagement';

/** Renders the tile that leads back to the customer's open conversation. */
export function ActiveConversationTile({ testID }: { testID?: string }) {
  const styles = useThemedStyles(createStyles);
  const { emitEvent } = useDataLayer();
  const hasUnread = useAppSelector(({ ui }) => ui.livePerson.unreadMessagesCount > 0);
  const open = useOpenConversationWithEngagement();

  const report = useEffectEvent(() =>
    emitEvent(EventAction.LP_RENDER_CONVERSATION_TILE, 'component.activeConversationTile'),
  );
  useEffect(() => report(), []);

  async function reopen() {
    open.mutate({ entryPoint: (await getEntryPointFromStorage(emitEvent)) ?? '' });
  }

  return (
    <StylableSection name={sections.livePersonTile} isAnimated showGutter marginTopSize="l">
      <Pod podKey="zuviz3.livePersonConversationTile">
        {({ getText, getMediaUrl }) => (
          <UtilityTile
            title={hasUnread ? getText().heading : getText().sub_heading}
            iconUrl={getMediaUrl('.media')}
            applyImageGradient={false}
            iconContainerStyles={styles.icon}
            gradientStyle="productPrimaryGradient"
            isLoading={open.isPending}
            onPress={reopen}
            analyticsElement={elements.livePersonNewMessage}
            testID={testID}
          />
        )}
      </Pod>
    </StylableSection>
  );
}

const createStyles = themed(({ spacing }) => ({ icon: { width: spacing.xl, height: spacing.xl } }));
