import { LoadingSpinner } from 'design/spinners/LoadingSpinner';
import { Text } from 'design/text';
import { type GradientName, type palette, themed, useThemedStyles } from 'design/theme';
import { UtilityTile } from 'design/tiles';
import { View } from 'react-native';
import { useKovaV2ContentStackJourney } from '../queries/useJourney';
import { useKOVAV2JourneyTile } from './useKOVAV2JourneyTile';

type Props = {
  journeyID: string;
  heading?: string;
  gradient?: GradientName;
  titleColour?: keyof typeof palette;
  analyticsElement?: string;
  testID?: string;
};

/**
 * Renders a tile whose text, icon and link come from the content service, such as the help tile.
 */
export function KOVAV2JourneyTile({ journeyID, heading, gradient, ...tile }: Props) {
  const styles = useThemedStyles(createStyles);
  const { data, isPending } = useKovaV2ContentStackJourney(journeyID);
  const { body, ...journey } = useKOVAV2JourneyTile(data);

  return (
    <View>
      {!!heading && (
        <View
          accessible
          accessibilityLabel={heading}
          accessibilityRole="header"
          aria-level={2}
          testID="kovav2-journey-header"
        >
          <Text type="body1" style={styles.heading}>
            {heading}
          </Text>
        </View>
      )}
      {isPending ? (
        <LoadingSpinner />
      ) : (
        <UtilityTile {...tile} {...journey} gradientStyle={gradient} applyImageGradient={false}>
          <Text type="body2">{body}</Text>
        </UtilityTile>
      )}
    </View>
  );
}

const createStyles = themed(({ spacing }) => ({ heading: { marginBottom: spacing.m } }));
