import { CmsScreenWithHero } from 'content/frames/CmsScreenWithHero';
import { PodImage, SectionImage } from 'content/media';
import { Pod, PodSection, SectionText } from 'content/pod';
import { useIsFontScaled } from 'design/theme';
import { Divider } from 'design/tiles/Divider';
import { ScreenRegistry } from 'helpers/screens';
import { HardwareButton } from '../pieces/HardwareButton';
import { Rtbs } from '../pieces/Rtbs';
import { useSalesStyles } from '../pieces/salesStyles';
import { TitleRow } from '../pieces/TitleRow';

const screen = ScreenRegistry.TV_PROSPECT_ORVO_ENTERTAINMENT;
const testIDPrefix = 'tv-prospect-orvo-entertainment';

/** Shows the pack that every TV customer starts with, and its channels. */
export function OrvoEntertainmentScreen() {
  const { column } = useSalesStyles();
  const isTextLarge = useIsFontScaled();

  return (
    <CmsScreenWithHero
      cmsKey={screen}
      hero={
        <Pod podKey=".hero">
          <PodImage mediaIndex={0} resizeMode="contain" aspectRatio={4 / 3} />
        </Pod>
      }
      goBack
      hasPaddingBottom
      testID={`${testIDPrefix}-screen`}
    >
      <Pod podKey=".pod" analyticsName={screen.analyticsKey} style={column}>
        <PodSection sectionKey=".section">
          <TitleRow showsIcon={!isTextLarge} />
          <SectionText component="body" type="body2" />
          <Divider />
          <SectionText component="sub_heading" type="heading3" />
          <Rtbs />
          <Divider />
          <SectionText component="highlight" type="heading3" />
          <SectionImage mediaKey=".banner" resizeMode="contain" />
        </PodSection>
        <HardwareButton testID={`${testIDPrefix}-cta`} />
      </Pod>
    </CmsScreenWithHero>
  );
}
