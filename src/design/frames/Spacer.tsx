import { type SpacingStep, spacingScale } from 'design/theme';
import { View } from 'react-native';

export const Spacer = ({ spacing = 'm' }: { spacing?: SpacingStep }) => (
  <View style={{ marginBottom: spacingScale[spacing] }} />
);
