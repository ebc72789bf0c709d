import { CmsScreenWithHero } from 'content/frames/CmsScreenWithHero';
import { PodImage } from 'content/media';
import { Pod, PodText, TickList } from 'content/pod';
import { useIsFontScaled } from 'design/theme';
import { Divider } from 'design/tiles/Divider';
import { ScreenRegistry } from 'helpers/screens';
import { View } from 'react-native';
import { HardwareButton } from '../pieces/HardwareButton';
import { asHeading, useSalesStyles } from '../pieces/salesStyles';

const screen = ScreenRegistry.TV_PROSPECT_ORVO_AND_NETFLIX;

/** Shows the benefits of TV for people who already pay for Netflix. */
export function TVProspectOrvoAndNetflix() {
  const { column } = useSalesStyles();
  const isTextHuge = useIsFontScaled('xxl');
  return (
    <CmsScreenWithHero
      cmsKey={screen}
      pod={{ podKey: '.pod' }}
      hero={<PodImage mediaKey=".banner" resizeMode="cover" aspectRatio={1.8} />}
      goBack
      hasPaddingBottom
      testID="tv-prospect-orvo-and-netflix-screen"
    >
      <Pod podKey=".pod" analyticsName={screen.analyticsKey} style={column}>
        <PodText component="heading" type="body1Medium" {...asHeading} />
        <PodText component="sub_heading" type="body2" />
        <Divider />
        <View>
          <TickList icon={isTextHuge ? null : undefined} />
        </View>
        <HardwareButton useTextAsAnalyticsElement />
      </Pod>
    </CmsScreenWithHero>
  );
}
