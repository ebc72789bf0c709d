import { components } from 'config/copy/components';
import { Logo } from 'design/images/Logo';
import { themed, useThemedStyles } from 'design/theme';
import { View } from 'react-native';

/** Replaces the title in the header of a screen or modal. */
export const HeaderLogo = () => (
  <View
    accessible
    accessibilityLabel={components.screenHeader.logo.accessibilityLabel}
    accessibilityRole="header"
    aria-level={1}
  >
    <Logo style={useThemedStyles(createStyles).logo} />
  </View>
);

const createStyles = themed(({ header: { logo } }) => ({
  logo: { width: logo.height * logo.aspectRatio, height: logo.height },
}));
