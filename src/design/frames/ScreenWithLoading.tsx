import { Spinner } from 'design/spinners';
import { GradientText } from 'design/text';
import { type GradientName, themed, useThemedStyles } from 'design/theme';
import { useIsConnected } from 'platform/network/useIsConnected';
import { View } from 'react-native';
import { ScreenWithHeader } from './ScreenWithHeader';

type Props = {
  title?: string;
  message?: string;
  animating?: boolean;
  gradientStyle?: GradientName;
};

/** Shown while a hub loads the customer's products, or if the customer is offline. */
export function ScreenWithLoading({
  title,
  message,
  animating = true,
  gradientStyle = 'orvoPrimaryGradient',
}: Props) {
  const styles = useThemedStyles(createStyles);
  const { isConnected } = useIsConnected();
  return (
    <ScreenWithHeader title={title} isLoading={!isConnected} testID="screen-loading">
      <View style={styles.content}>
        <Spinner
          animating={animating}
          size={100}
          backgroundColor="white"
          gradientStyle={gradientStyle}
          testID="screen-loading-spinner"
        />
        {!!message && (
          <GradientText
            text={message}
            textType="body1"
            textAlign="center"
            gradientStyle={gradientStyle}
            style={styles.message}
            testID="loading-layout-message"
          />
        )}
      </View>
    </ScreenWithHeader>
  );
}

const createStyles = themed(({ spacing }) => ({
  content: { alignItems: 'center', marginTop: spacing['4xl'] },
  message: { marginTop: spacing.xl },
}));
