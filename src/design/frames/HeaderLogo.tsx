import { Logo } from 'design/images/Logo';
import { themed, useThemedStyles } from 'design/theme';

export const HeaderLogo = () => <Logo style={useThemedStyles(createStyles).logo} />;

const createStyles = themed(({ header: { logo } }) => ({
  logo: { width: logo.height * logo.aspectRatio, height: logo.height },
}));
