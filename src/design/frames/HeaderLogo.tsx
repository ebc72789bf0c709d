import logo from 'assets/images/orvo-logo.png';
import { themed, useThemedStyles } from 'design/theme';
import { Image } from 'react-native';

export function HeaderLogo() {
  const styles = useThemedStyles(createStyles);
  return (
    <Image
      source={logo}
      // Shown at once; browsers would otherwise leave it out of each new screen for a moment.
      defaultSource={logo}
      resizeMode="contain"
      style={styles.logo}
      testID="orvo-logo-img"
    />
  );
}

const createStyles = themed(({ header: { logo } }) => ({
  logo: { width: logo.height * logo.aspectRatio, height: logo.height },
}));
