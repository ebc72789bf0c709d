import { devicePrioritisation } from 'config/copy/homeWifi/pause';
import { PodSection, SectionText, usePodContext } from 'content/pod';
import { ChipList, RadioList } from 'design/choices';
import { themed, useThemedStyles } from 'design/theme';
import { IconText } from 'design/tiles';
import { sections } from 'helpers/analyticsKeys';
import { generateChipsAccessibilityLabel } from '../../../network/model/devices/deviceFilters';
import { IconWithStatus } from '../../../network/status';
import type { DeviceChoices } from './useDeviceChoices';

type Props = DeviceChoices & {
  selectedValue: string;
  onValueChange: (macAddress: string) => void;
  displayError: boolean;
};

/**
 * Renders the devices to choose from. Filter chips appear if there is more than one kind of device.
 */
export function DeviceSelection({
  options,
  chips,
  chip,
  chooseChip,
  displayError,
  ...choice
}: Props) {
  const styles = useThemedStyles(createStyles);
  const { getSectionText } = usePodContext().helpers;
  const texts = getSectionText('.selectDevice');

  return (
    <PodSection sectionKey=".selectDevice" analyticsName={sections.deviceSelection}>
      <SectionText component="heading" type="body1Secondary" />
      {chips.length > 2 && (
        <>
          <SectionText component="sub_heading" type="body2" />
          <ChipList
            accessibilityLabel={texts.sub_heading}
            // The chip list stores the index of the selected chip, so it must remount when the chips
            // change.
            key={chips.map(({ label }) => label).join()}
            items={chips}
            initialIndex={chips.indexOf(chip)}
            onPress={(index) => chooseChip(chips[index])}
            accessibilityLabelGenerator={generateChipsAccessibilityLabel}
            chipStyle={styles.chip}
          />
        </>
      )}
      {options.length === 0 ? (
        <IconText
          text={getSectionText('.noDevicesError').body || devicePrioritisation.noDevices}
          textType="informationText"
          iconSize={22}
          style={styles.notice}
          testID="no-devices-found-tile"
        />
      ) : (
        <RadioList
          accessibilityLabel={texts.heading}
          {...choice}
          data={options}
          DeviceIcon={IconWithStatus}
          error={{ displayError, message: getSectionText('.noDeviceSelectedError').body }}
          truncateList
          isListItemPII
          testID="select-device"
        />
      )}
    </PodSection>
  );
}

const createStyles = themed(({ borders, spacing }) => ({
  notice: { padding: spacing.m },
  chip: { borderRadius: borders.borderRadius.largeCircle },
}));
