import { findByKey } from 'content/page/findContent';
import type { ContentPod } from 'core/content';
import { AccordionItem } from 'design/markdown/Accordion';
import { StylableSection } from 'design/press';
import { Text } from 'design/text';
import { themed, useThemedStyles } from 'design/theme';
import { UtilityTile } from 'design/tiles';
import { elements, sections } from 'helpers/analyticsKeys';
import { useKOVAURLHandler } from 'webPages/actions/useKOVAURLHandler';
import {
  SMART_HOME_MANAGEMENT_HELP_AND_SUPPORT_POD_KEY,
  SMART_HOME_MANAGEMENT_LEGAL_SECTION_KEY,
} from '../shared/contentKeys';
import { getPictureUrl, getPress, type UrlHandler } from '../shared/readContent';
import { useRequiredPod } from '../shared/useRequiredPod';

export function HelpAndSupport() {
  const styles = useThemedStyles(createStyles);
  const urlHandler = useKOVAURLHandler();
  const pod = useRequiredPod(SMART_HOME_MANAGEMENT_HELP_AND_SUPPORT_POD_KEY);
  const content = pod && transformHelpAndSupportSection(pod, urlHandler);

  if (!content) return null;
  const { heading, helpTileProps, legalTitle, legalText } = content;
  return (
    <StylableSection name={sections.helpAndSupport} showGutter style={styles.section}>
      {!!heading && (
        <Text type="body1" accessibilityRole="header" aria-level={2}>
          {heading}
        </Text>
      )}
      <UtilityTile
        {...helpTileProps}
        iconContainerStyles={styles.icon}
        testID="smart-home-help-tile"
      />
      {!!legalTitle && !!legalText && (
        <AccordionItem
          title={legalTitle}
          text={legalText}
          analyticsElement={elements.legalTile}
          testID="smart-home-management-legals"
        />
      )}
    </StylableSection>
  );
}

/** Returns undefined unless the tile has a title and a URL. */
function transformHelpAndSupportSection(pod: ContentPod, urlHandler: UrlHandler) {
  const cta = pod.cta?.[0];
  const onPress = getPress(pod, urlHandler);
  if (!cta?.text || !onPress) return undefined;

  const legal = findByKey(pod.section, SMART_HOME_MANAGEMENT_LEGAL_SECTION_KEY);
  return {
    heading: pod.heading,
    helpTileProps: {
      title: cta.text,
      iconUrl: getPictureUrl(cta),
      analyticsElement: elements.getHelp,
      onPress,
    },
    legalTitle: legal?.heading,
    legalText: legal?.body_text,
  };
}

const createStyles = themed(({ spacing }) => ({
  section: { gap: spacing.m },
  icon: { width: spacing.xl, height: spacing.xl },
}));
