import logo from 'assets/images/orvo-logo.png';
import { Image, type ImageStyle, type StyleProp } from 'react-native';

export const Logo = ({ style }: { style: StyleProp<ImageStyle> }) => (
  <Image
    source={logo}
    // Without `defaultSource`, browsers render each new screen without the logo for a moment.
    defaultSource={logo}
    resizeMode="contain"
    style={style}
    testID="orvo-logo-img"
  />
);
