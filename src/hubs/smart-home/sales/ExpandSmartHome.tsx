import type { ContentPod } from 'core/content';
import { Button, fullWidth } from 'design/buttons';
import { StylableSection } from 'design/press';
import { RailCarousel } from 'design/rail/RailCarousel';
import { Text } from 'design/text';
import { themed, useThemedStyles } from 'design/theme';
import { elements, sections } from 'helpers/analyticsKeys';
import { View } from 'react-native';
import { useKOVAURLHandler } from 'webPages/actions/useKOVAURLHandler';
import { SMART_HOME_PROSPECT_EXPAND_SECTION_POD_KEY } from '../shared/contentKeys';
import { getPicture, getPress, type UrlHandler } from '../shared/readContent';
import { nameByHeadings, type OnLoad, useReportTiles } from '../shared/tileReports';
import { useRequiredPod } from '../shared/useRequiredPod';

/** Shows the range of devices, with a button that opens their shop. */
export function ExpandSmartHome({ testID, onLoad }: { testID: string; onLoad: OnLoad }) {
  const styles = useThemedStyles(createStyles);
  const urlHandler = useKOVAURLHandler();
  const pod = useRequiredPod(SMART_HOME_PROSPECT_EXPAND_SECTION_POD_KEY);
  const content = pod && transformExpandSmartHome(pod, urlHandler);
  useReportTiles(content && nameByHeadings(sections.expandSmarthome, content.items), onLoad);

  if (!content) return null;
  const { heading, subHeading, description, ctaText, onPress, items } = content;
  return (
    <StylableSection name={sections.expandSmarthome} marginTopSize="xl">
      <View style={styles.texts}>
        <Text type="display7" center testID={`${testID}-heading`}>
          {heading}
        </Text>
        <Text
          type="display5"
          center
          accessibilityRole="header"
          aria-level={2}
          testID={`${testID}-subHeading`}
        >
          {subHeading}
        </Text>
        <Text type="screenSubHeading" center testID={`${testID}-description`}>
          {description}
        </Text>
        <Button
          text={ctaText}
          onPress={onPress}
          analyticsElement={elements.exploreDevices}
          containerStyle={fullWidth}
          testID={`${testID}-cta-button`}
        />
      </View>
      <RailCarousel
        items={items}
        isPortraitLayout={false}
        carouselContainerStyle={styles.rail}
        testID={`${testID}-carousel`}
      />
    </StylableSection>
  );
}

/** Returns undefined unless there are devices, and a button with a label and a URL. */
function transformExpandSmartHome(pod: ContentPod, urlHandler: UrlHandler) {
  const ctaText = pod.cta?.[0]?.text;
  const onPress = getPress(pod, urlHandler);
  if (!pod.section?.length || !ctaText || !onPress) return undefined;

  const items = pod.section.map((section) => ({
    heading: section.heading ?? '',
    description: section.sub_heading,
    image: getPicture(section),
  }));
  const { heading, sub_heading: subHeading, body_text: description } = pod;
  return { heading, subHeading, description, ctaText, onPress, items };
}

const createStyles = themed(({ colors, spacing }) => ({
  texts: { gap: spacing.s, marginHorizontal: spacing.l },
  rail: { backgroundColor: colors.orvoWhiteFlat },
}));
