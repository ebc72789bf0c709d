import { PodSection, usePodContext } from 'content/pod';
import { LinearGradient } from 'design/gradient';
import { GradientText, Text } from 'design/text';
import {
  gradients,
  leftToRight,
  themed,
  useFontScale,
  useIsFontScaled,
  useThemedStyles,
} from 'design/theme';
import { View } from 'react-native';
import { TitleDescriptionImage } from './TitleDescriptionImage';

export function PlugPairPlay() {
  const styles = useThemedStyles(createStyles);
  const steps = usePodContext().helpers.getSections();
  const isStacked = useIsFontScaled();

  return (
    <>
      <TitleDescriptionImage />
      <View style={[styles.steps, isStacked ? styles.column : styles.row]}>
        {steps.map(({ key, heading }, index) => (
          <PodSection
            key={key}
            sectionKey={`.steps.${index + 1}`}
            style={!isStacked && styles.third}
          >
            <Step count={index + 1} text={heading} />
          </PodSection>
        ))}
      </View>
    </>
  );
}

function Step({ count, text }: { count: number; text?: string }) {
  const styles = useThemedStyles(createStyles);
  const size = 24 * Math.max(useFontScale(), 1);
  return (
    <View style={styles.step}>
      <LinearGradient
        colors={gradients.productPrimaryGradient}
        {...leftToRight}
        style={[styles.ring, { width: size, height: size, borderRadius: size }]}
      >
        <View style={[styles.disc, { borderRadius: size }]}>
          <GradientText
            text={`${count}`}
            textType="body3"
            gradientStyle="productPrimaryGradient"
            style={styles.count}
            testID="step-gradient-text"
          />
        </View>
      </LinearGradient>
      <Text type="body3" center>
        {text}
      </Text>
    </View>
  );
}

const createStyles = themed(({ colors, spacing }) => ({
  steps: { marginTop: spacing.m },
  row: { flexDirection: 'row', justifyContent: 'space-evenly' },
  column: { gap: spacing.m, marginHorizontal: spacing.xl },
  third: { width: '30%' },
  step: { alignItems: 'center', gap: spacing.s },
  ring: { padding: 1 },
  disc: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.white,
  },
  count: { marginHorizontal: 0 },
}));
