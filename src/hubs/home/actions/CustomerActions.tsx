import { customerActions, mBoxValues } from 'config/copy/customerActions';
import { KovaEnvironmentVariables } from 'config/settings';
import { ActionTile } from 'content/actionCard/ActionTile';
import { CmsActionCard } from 'content/actionCard/CmsActionCard';
import { AnimatedSubsection } from 'design/press';
import { themed, useThemedStyles } from 'design/theme';
import { isTrue } from 'helpers/values';
import { View } from 'react-native';
import { adobeTargetLocations } from 'telemetry/personalisation/adobeTargetLocations';
import { useTarget } from 'telemetry/personalisation/useTarget';
import type { CustomerAction } from '../guidance/tiles';

/** Lists the cards that ask the customer to do something. */
export function CustomerActions({ actions = [] }: { actions?: readonly CustomerAction[] }) {
  const styles = useThemedStyles(createStyles);
  const offer = useTarget().getIndividualTargetData(adobeTargetLocations.recontractingOffer);

  const isRecontractingOffer = ({ ctaContent }: CustomerAction) =>
    isTrue(KovaEnvironmentVariables.getValue('KOVA_EXPERIMENTAL_FEATURES')) &&
    offer?.content === mBoxValues.TRIPLE_PLAY_END_OF_CONTRACT &&
    ctaContent?.id === customerActions.ids.TRIPLE_PLAY_RECONTRACTING;

  return (
    <View testID="customer-actions">
      {actions.map((action, index) => {
        const isLast = index === actions.length - 1;
        return (
          <AnimatedSubsection
            // biome-ignore lint/suspicious/noArrayIndexKey: two visits may differ only in their position
            key={index}
            testID={`customer-action-${index}`}
          >
            {isRecontractingOffer(action) ? (
              <View style={!isLast && styles.aboveNext} testID="recontracting-tile">
                <CmsActionCard podKey=".triplePlayRecontractingTile" ctaKey=".cta" />
              </View>
            ) : (
              <ActionTile {...action} isLastAction={isLast} />
            )}
          </AnimatedSubsection>
        );
      })}
    </View>
  );
}

const createStyles = themed(({ spacing }) => ({ aboveNext: { marginBottom: spacing.l } }));
