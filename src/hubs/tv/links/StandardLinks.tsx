import { ServiceCheckerTile } from 'account/serviceStatus/ServiceCheckerTile';
import { PodButton } from 'content/buttons';
import { Pod, PodText, usePodContext } from 'content/pod';
import type { ContentCta, ContentTerms } from 'core/content';
import { AccordionItem } from 'design/markdown';
import { StylableSection } from 'design/press';
import { themed, useThemedStyles } from 'design/theme';
import { elements, sections } from 'helpers/analyticsKeys';
import { toAnalyticsElement } from 'helpers/toAnalyticsElement';
import { getTvPlatform } from 'shop/catalogue/tvPlatform';
import { ExperimentNames } from 'telemetry/experiments/ExperimentNames';
import { useExperiment } from 'telemetry/experiments/useExperiment';
import { useVendraNavigation } from 'webPages/actions/catalogue/useVendraNavigation';
import { withPathSuffix } from '../shared/urls';

type Props = { isZeltCustomer: boolean };

/** The bottom of the hub: links from the content page, and the legal terms. */
export const StandardLinks = (props: Props) => (
  <Pod podKey="standard.links">
    <Links {...props} />
  </Pod>
);

function Links({ isZeltCustomer }: Props) {
  const styles = useThemedStyles(createStyles);
  const { getCtas, getTerms, getText } = usePodContext().helpers;
  const directBill = useExperiment(ExperimentNames.ENABLE_DIRECT_URL_IN_BILL_TILE);

  const getUrl = ({ key, url = '' }: ContentCta) =>
    key === 'bill' && directBill?.isDecisionOn
      ? withPathSuffix(url, getTvPlatform(isZeltCustomer).billPath)
      : url;

  return (
    <StylableSection
      name={sections.legal}
      marginTopSize="xl"
      showGutter
      isAnimated
      style={styles.column}
    >
      <PodText
        component="heading"
        type="body1"
        accessibilityRole="header"
        aria-level={2}
        testID="children-text2"
      />
      {getCtas().map((cta) =>
        cta.key === 'service.checker' ? (
          <ServiceCheckerTile key={cta.key} gradientStyle="tvPrimaryGradient" />
        ) : (
          <StandardLink key={cta.key} cmsKey={cta.key} text={cta.text} url={getUrl(cta)} />
        ),
      )}
      <AccordionItem
        title={getText().sub_heading}
        text={getTerms().map(formatTerm).join('')}
        analyticsElement={elements.legalTile}
        testID="vendra-legal-accordion"
      />
    </StylableSection>
  );
}

function StandardLink({ cmsKey, text = '', url }: { cmsKey: string; text?: string; url: string }) {
  const styles = useThemedStyles(createStyles);
  const { nav } = useVendraNavigation();
  return (
    <PodButton
      ctaKey={cmsKey}
      component="utilityTile"
      gradientStyle="tvPrimaryGradient"
      imageStyles={styles.icon}
      innerContainerStyles={styles.tile}
      analyticsElement={toAnalyticsElement(text)}
      onPress={() => nav({ title: text, url, testID: 'utility-tile-modal' })}
    />
  );
}

const gap = '\n&nbsp;\n';
const formatTerm = ({ title = '', body_text = '' }: ContentTerms) =>
  `${gap} **${title}** ${gap} ${body_text}`;

const createStyles = themed(({ spacing }) => ({
  column: { gap: spacing.m },
  tile: { paddingVertical: spacing.s },
  icon: { width: '100%', height: 40 },
}));
