import { home } from 'config/copy/home';
import type { VipReward } from 'core/loyalty';
import { Button } from 'design/buttons';
import { ChevronRight } from 'design/icons';
import { Section } from 'design/press';
import { themed, useTheme, useThemedStyles } from 'design/theme';
import { elements, sections } from 'helpers/analyticsKeys';
import { toTitleCase } from 'helpers/text';
import { VipRewardsCarousel } from '../rewards/VipRewardsCarousel';

const { header, browseAllButton } = home.carousels.vipRewards;

type Props = {
  vipRewards?: readonly VipReward[];
  /** The tier name as the gateway sends it. */
  tierName?: string | null;
  onBrowseAllButtonPress?: () => void;
};

export function HomeScreenVipRewardsCarousel({
  vipRewards,
  tierName,
  onBrowseAllButtonPress,
}: Props) {
  const { colors } = useTheme();
  const styles = useThemedStyles(createStyles);

  return (
    <Section name={sections.yourVipRewards}>
      <VipRewardsCarousel
        header={header}
        items={vipRewards}
        gradientTier={toTitleCase(tierName)}
        analyticsPage="homescreen"
        testID="homescreen-vip-rewards-carousel"
      />
      {onBrowseAllButtonPress && (
        <Button
          type="plain"
          text={browseAllButton.title}
          accessibilityLabel={browseAllButton.title}
          accessibilityHint={browseAllButton.accessibilityHint}
          analyticsElement={elements.browseAllRewards}
          onPress={onBrowseAllButtonPress}
          postTextComponent={<ChevronRight size={18} color={colors.iconPrimary} />}
          containerStyle={styles.atStart}
          buttonStyle={styles.button}
          testID="browse-all-rewards-button"
        />
      )}
    </Section>
  );
}

const createStyles = themed(({ spacing }) => ({
  atStart: { alignSelf: 'flex-start', marginHorizontal: spacing.m },
  button: { paddingHorizontal: 0, gap: spacing.xs },
}));
