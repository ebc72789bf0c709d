import { SectionImage } from 'content/media';
import { PodSections, SectionText } from 'content/pod';
import { themed, useTheme, useThemedStyles } from 'design/theme';
import { sections } from 'helpers/analyticsKeys';
import { View } from 'react-native';
import { Block } from '../pieces/Block';

export const BroadbandProspectRTBs = () => (
  <Block
    podKey=".broadbandProspectRtbs"
    analyticsName={sections.broadbandProspectRTBs}
    marginTopSize="xl"
  >
    <ReasonsToBuy testID="broadband-prospect-rtbs" />
  </Block>
);

/** Renders each section of the surrounding content pod as an icon with text. */
export function ReasonsToBuy({ testID }: { testID: string }) {
  const { textVariants } = useTheme();
  const styles = useThemedStyles(createStyles);

  return (
    <View style={styles.list} testID={testID}>
      <PodSections sectionStyle={styles.row}>
        <SectionImage mediaIndex={0} resizeMode="contain" style={styles.icon} />
        <SectionText
          component="body"
          type="markdown"
          additionalStyles={[textVariants.body2, styles.paragraph]}
          additionalContainerStyles={styles.text}
        />
      </PodSections>
    </View>
  );
}

const createStyles = themed(({ spacing }) => ({
  list: { gap: spacing.m },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.m },
  icon: { width: spacing['4xl'], height: spacing['4xl'] },
  text: { flex: 1, margin: 0 },
  paragraph: { marginTop: 0, marginBottom: 0 },
}));
