import { Text } from 'design/text';
import { spacingScale } from 'design/theme';
import { elements } from 'helpers/analyticsKeys';
import { UtilityTile } from './UtilityTile';

type Props = { heading: string; subHeading: string; imageUrl?: string; onPress: () => void };

const clearOfPicture = { paddingRight: spacingScale.s };

/** Renders a tile that opens the home insurance. */
export const OrvoProtectTile = ({ heading, subHeading, imageUrl, onPress }: Props) => (
  <UtilityTile
    title={heading}
    iconUrl={imageUrl}
    applyImageGradient={false}
    textContainerStyles={clearOfPicture}
    gradientStyle="orvoProtect"
    onPress={onPress}
    analyticsElement={elements.orvoProtectTile}
    testID="orvo-protect-tile"
  >
    <Text type="body2" testID="orvo-protect-tile-subheading">
      {subHeading}
    </Text>
  </UtilityTile>
);
