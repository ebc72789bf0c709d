import { SectionImage } from 'content/media';
import { usePodSection } from 'content/pod';
import { Markdown } from 'design/markdown';
import { View } from 'react-native';
import { useSalesStyles } from './salesStyles';

/**
 * Renders the reasons to buy of the surrounding section, which are the media whose key contains
 * "rtb".
 */
export function Rtbs() {
  const styles = useSalesStyles();
  const { getAllMedia } = usePodSection().helpers;

  return getAllMedia()
    .filter(({ key }) => key.includes('rtb'))
    .map(({ key, uid, caption }) => (
      <View key={uid ?? key} style={styles.row}>
        <SectionImage mediaKey={key} style={styles.icon} />
        {/* Hidden, because screen readers already announce the caption for the icon. */}
        <Markdown
          importantForAccessibility="no-hide-descendants"
          accessibilityElementsHidden
          additionalStyles={styles.markdown}
          additionalContainerStyles={[styles.flush, styles.rest]}
        >
          {caption}
        </Markdown>
      </View>
    ));
}
