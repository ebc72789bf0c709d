import { SectionImage } from 'content/media';
import { SectionText } from 'content/pod';
import { View } from 'react-native';
import { asHeading, useSalesStyles } from './salesStyles';

/** Renders the heading of the surrounding section, with its ".Icon" in front. */
export function TitleRow({ showsIcon }: { showsIcon: boolean }) {
  const styles = useSalesStyles();
  return (
    <View style={styles.row}>
      {showsIcon && (
        <SectionImage mediaKey=".Icon" style={styles.icon} accessibilityElementsHidden />
      )}
      <SectionText component="heading" type="display5" {...asHeading} style={styles.rest} />
    </View>
  );
}
