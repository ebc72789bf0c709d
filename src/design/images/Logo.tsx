import logo from 'assets/images/orvo-logo.png';
import { Image, type ImageStyle, type StyleProp } from 'react-native';

export const Logo = ({ style }: { style: StyleProp<ImageStyle> }) => (
  <Image
    source={logo}
    // Shown at once; browsers would otherwise leave it out of each new screen for a moment.
    defaultSource={logo}
    resizeMode="contain"
    style={style}
    testID="orvo-logo-img"
  />
);
