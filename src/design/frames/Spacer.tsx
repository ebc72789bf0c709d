import { type SpacingStep, useTheme } from 'design/theme';
import { View } from 'react-native';

export function Spacer({ spacing = 'm' }: { spacing?: SpacingStep }) {
  const theme = useTheme();
  return <View style={{ marginBottom: theme.spacing[spacing] }} />;
}
