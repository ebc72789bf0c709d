import { DescriptionList } from 'design/descriptionList/DescriptionList';
import { StylableSection } from 'design/press';
import { RailCarousel } from 'design/rail/RailCarousel';
import { useTheme } from 'design/theme';
import { sections } from 'helpers/analyticsKeys';
import { DynamicHero } from '../../hero/DynamicHero';
import { LegalLines } from '../../options/texts/terms';
import { HeadingSection } from './HeadingSection';
import {
  transformDescriptionList,
  transformHeadingSection,
  transformHero,
  transformRailCarousel,
} from './sectionContents';
import { useSectionContents } from './useSectionContents';

// Each component renders one pod of the product page. The page must have loaded.

export const Hero = () => <DynamicHero {...useSectionContents(transformHero)} fullWidth />;

export const HeadingSectionController = () => (
  <HeadingSection {...useSectionContents(transformHeadingSection)} />
);

export function DescriptionListController() {
  const { heading, descriptions } = useSectionContents(transformDescriptionList);
  return <DescriptionList heading={heading} descriptions={descriptions} />;
}

export function DescriptionListDisclaimer() {
  const { disclaimers } = useSectionContents(transformDescriptionList);
  const { spacing } = useTheme();
  return (
    <StylableSection
      name={sections.productDescriptionPageDisclaimer}
      showGutter
      style={disclaimers.length > 0 && { paddingVertical: spacing.s }}
    >
      <LegalLines lines={disclaimers} />
    </StylableSection>
  );
}

export function RailCarouselController() {
  const rail = useSectionContents(transformRailCarousel);
  return rail.items.length > 0 && <RailCarousel {...rail} />;
}
