import { PodSection, SectionText } from 'content/pod';
import { ExternalLink } from 'design/icons';
import { themed, useThemedStyles } from 'design/theme';
import { InfoTile } from 'design/tiles';
import { elements } from 'helpers/analyticsKeys';
import { processBlock } from 'helpers/contentTemplates';
import { getDisplayText } from '../../network/model/devices/deviceFilters';
import { useConnectDevice } from '../../network/opening';

/** Shows the search text that gave no results, and offers help with connecting a device. */
export function NoDeviceFound({ text }: { text: string }) {
  const styles = useThemedStyles(createStyles);
  const connectDevice = useConnectDevice();
  const fieldData = { searchText: getDisplayText(text) };

  return (
    <PodSection sectionKey=".emptySearch" fieldData={fieldData} style={styles.notice}>
      {({ getText }) => (
        <>
          <SectionText component="heading" type="screenSubHeading" isPII />
          {/* The heading changes with each letter, so screen readers would announce it too often. */}
          <SectionText component="sub_heading" type="body2" accessibilityRole="alert" />
          <InfoTile
            text={processBlock(getText().body, [], [], fieldData)}
            secondIcon={ExternalLink}
            analyticsElement={elements.connectDevice}
            onPress={connectDevice}
            containerStyle={styles.tile}
          />
        </>
      )}
    </PodSection>
  );
}

const createStyles = themed(({ spacing }) => ({
  notice: { gap: spacing.s },
  tile: { marginTop: spacing.s },
}));
