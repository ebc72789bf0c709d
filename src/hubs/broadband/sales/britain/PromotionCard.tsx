import { useNavigation } from '@react-navigation/native';
import { PodImage } from 'content/media';
import { PodText } from 'content/pod';
import { Card } from 'design/cards';
import { type ScreenName, toDestination } from 'design/navigation';
import { labelOnPhones } from 'design/text/accessibleName';
import { themed, useThemedStyles } from 'design/theme';
import type { ComponentProps } from 'react';
import { View } from 'react-native';
import { Block } from '../pieces/Block';
import { PodBrandText } from '../pieces/Heading';

type Props = {
  podKey: string;
  picture: ComponentProps<typeof PodImage>;
  opens: ScreenName;
  label: string;
  analyticsName: string;
  analyticsElement: string;
  testID: string;
};

/** Renders a card that opens a page about one topic. */
export function PromotionCard({ podKey, picture, opens, label, analyticsName, ...card }: Props) {
  const styles = useThemedStyles(createStyles);
  const navigation = useNavigation();

  return (
    <Block podKey={podKey} analyticsName={analyticsName} marginTopSize="xl">
      <Card
        {...card}
        accessibilityLabel={labelOnPhones(label)}
        gradientStyle="bbPrimaryGradient"
        noPadding
        onPress={() => navigation.navigate(...toDestination(opens))}
      >
        <PodImage {...picture} aspectRatio={4 / 3} caption="" />
        <View style={styles.texts}>
          <PodBrandText textType="body1Medium" testID={`${card.testID}-heading`} />
          <PodText component="body" type="body2" center />
        </View>
      </Card>
    </Block>
  );
}

const createStyles = themed(({ spacing }) => ({ texts: { gap: spacing.s, padding: spacing.l } }));
