import { Markdown } from 'design/markdown';
import { Section } from 'design/press';
import { themed, useTheme, useThemedStyles } from 'design/theme';
import { UtilityTile } from 'design/tiles';
import { sections } from 'helpers/analyticsKeys';
import { formatStringForAdobeAnalytics } from 'helpers/formatStringForAdobeAnalytics';
import type { JourneyContent } from 'shop/offers/marketing/journeyContent';
import { MarketingTile } from 'shop/offers/marketing/MarketingTile';

type Props = { journey: JourneyContent; onPress(): void };

/** Renders a reward with its picture, or a row that opens a list of rewards. */
export function RewardTile({ journey, onPress }: Props) {
  const { textVariants } = useTheme();
  const styles = useThemedStyles(createStyles);
  const { journeyId, type, title, body, image } = journey;
  const tile = { title, onPress, testID: `${journeyId}-stashpot-rewards-tile` };

  if (type === 'content') {
    return <MarketingTile {...tile} image={{ uri: image?.url }} gradient="mobilePrimaryGradient" />;
  }
  if (type !== 'primary') return null;

  return (
    <Section name={sections.stashpotRewardsTile}>
      <UtilityTile
        {...tile}
        iconUrl={image?.url}
        applyImageGradient={false}
        gradientStyle="mobilePrimaryGradient"
        analyticsElement={formatStringForAdobeAnalytics(title)}
      >
        <Markdown
          additionalStyles={[textVariants.body2, styles.flush]}
          additionalContainerStyles={styles.body}
        >
          {body}
        </Markdown>
      </UtilityTile>
    </Section>
  );
}

const createStyles = themed(({ spacing }) => ({
  body: { margin: 0, marginRight: spacing.s },
  flush: { marginTop: 0, marginBottom: 0 },
}));
