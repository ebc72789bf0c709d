import { Pod, PodText } from 'content/pod';
import { Tick } from 'design/icons';
import { Accordion, AccordionItem } from 'design/markdown';
import { themed, useThemedStyles } from 'design/theme';
import { IconText } from 'design/tiles';
import { sections } from 'helpers/analyticsKeys';

export function ReasonsToBuy() {
  const styles = useThemedStyles(createStyles);
  return (
    <Pod
      podKey=".checklist"
      analyticsName={sections.mobileReasonsToBuy}
      marginTopSize="3xl"
      showGutter
      style={styles.reasons}
    >
      {({ getSections }) => (
        <>
          <PodText
            component="heading"
            type="heading2"
            accessibilityRole="header"
            aria-level={2}
            bold
            center
            style={styles.heading}
          />
          {getSections().map(({ key, body_text = '' }) => (
            <IconText
              key={key}
              text={body_text}
              icon={Tick}
              iconSize={16}
              iconAlign="top"
              iconStyle={styles.tick}
              style={styles.reason}
            />
          ))}
        </>
      )}
    </Pod>
  );
}

export const Questions = () => (
  <Pod podKey=".faqs" analyticsName={sections.mobileFAQs} marginTopSize="3xl" showGutter>
    {({ getText, getSections }) => (
      <Accordion
        title={getText().heading}
        items={getSections().map(({ key, heading = '', body_text = '', _metadata }) => ({
          uid: _metadata?.uid ?? key,
          title: heading,
          text: body_text,
        }))}
      />
    )}
  </Pod>
);

export const SmallPrint = () => (
  <Pod podKey=".legals" analyticsName={sections.mobileLegals} marginTopSize="m" showGutter>
    {({ getText, getTerms }) => (
      <AccordionItem
        title={getText().heading}
        text={getTerms()
          .map(({ body_text }) => body_text)
          .join('')}
        testID="project-tandem-legals"
      />
    )}
  </Pod>
);

const createStyles = themed(({ spacing }) => ({
  reasons: { gap: spacing.s },
  heading: { marginBottom: spacing.s },
  reason: { padding: spacing.sm },
  // Aligns the tick with the first line of the text.
  tick: { marginTop: spacing.xs },
}));
