import { SectionImage } from 'content/media';
import { SectionText } from 'content/pod';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { asHeading, useSalesStyles } from './salesStyles';

type Props = { showsIcon: boolean; iconStyle?: StyleProp<ViewStyle> };

/** Renders the heading of the surrounding section, with its ".Icon" in front. */
export function TitleRow({ showsIcon, iconStyle }: Props) {
  const styles = useSalesStyles();
  return (
    <View style={styles.row}>
      {showsIcon && (
        <SectionImage
          mediaKey=".Icon"
          style={[styles.icon, iconStyle]}
          accessibilityElementsHidden
        />
      )}
      <SectionText component="heading" type="display5" {...asHeading} style={styles.rest} />
    </View>
  );
}
