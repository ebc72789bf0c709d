import { PodSection, PodText, SectionText } from 'content/pod';
import { themed, useThemedStyles } from 'design/theme';
import { BrandHeading, BrandText } from '../pieces/Heading';

/** Renders the heading, sub-heading and body of the surrounding content pod. */
export function GamingStory({
  isMarkdown = false,
  testID,
}: {
  isMarkdown?: boolean;
  testID: string;
}) {
  const styles = useThemedStyles(createStyles);
  return (
    <>
      <BrandHeading testID={testID} />
      <PodText component="sub_heading" type="body2" bold center />
      {isMarkdown ? (
        <PodText
          component="body"
          type="markdown"
          additionalStyles={styles.prose}
          additionalContainerStyles={styles.flush}
        />
      ) : (
        <PodText component="body" type="body2" center />
      )}
    </>
  );
}

/** Renders one section of the surrounding content pod on a grey card. */
export function GamingCard({ sectionKey, testID }: { sectionKey: string; testID: string }) {
  const styles = useThemedStyles(createStyles);
  return (
    <PodSection sectionKey={sectionKey} style={styles.card}>
      {({ getText }) => (
        <>
          <BrandText text={getText().heading} textType="body1" testID={testID} />
          <SectionText component="body" type="body2" center />
        </>
      )}
    </PodSection>
  );
}

const createStyles = themed(({ borders, colors, spacing, textVariants }) => ({
  prose: {
    ...textVariants.body2,
    justifyContent: 'center',
    marginTop: 0,
    marginBottom: 0,
    textAlign: 'center',
  },
  flush: { margin: 0 },
  card: {
    gap: spacing.s,
    padding: spacing.m,
    borderRadius: borders.borderRadius.regular,
    backgroundColor: colors.grey10,
  },
}));
