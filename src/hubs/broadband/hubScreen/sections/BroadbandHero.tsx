import { Hero } from 'content/hero';
import { StylableSection } from 'design/press';
import { themed, useThemedStyles } from 'design/theme';
import { sections } from 'helpers/analyticsKeys';
import { ManageDevicePrioritisationBanner } from '../priority/ManageDevicePrioritisationBanner';
import type { BroadbandSources } from '../useBroadbandSources';

const FULL_FIBRE_HERO = 'register_interest_fttp_hero';

type Props = Pick<BroadbandSources, 'hero' | 'prioritisedDevice'>;

export function BroadbandHero({ hero, prioritisedDevice }: Props) {
  const styles = useThemedStyles(createStyles);
  const { kovaV2HeroKey: key, data, isLoading } = hero.data;

  return (
    <StylableSection name={sections.hero} onFocusRefetch={hero.refetch}>
      {prioritisedDevice && <ManageDevicePrioritisationBanner device={prioritisedDevice} />}
      <Hero
        screen={`broadbandScreen-${key}`}
        heroCustomerId={key}
        heroData={data}
        isLoading={isLoading}
        isPreactiveLumira={false}
        showGradientSeparator
        containerStyle={key === FULL_FIBRE_HERO && styles.grey}
      />
    </StylableSection>
  );
}

const createStyles = themed(({ colors }) => ({ grey: { backgroundColor: colors.grey2 } }));
