import { IconTitleSection } from 'design/cards';
import { CheckBox } from 'design/lists';
import { Pressable, touchArea, useSectionCtx } from 'design/press';
import { themed, useThemedStyles } from 'design/theme';
import { elements } from 'helpers/analyticsKeys';
import type { Device } from 'hubs/broadband/network/model';
import { Platform, View } from 'react-native';

type Props = {
  device: Device;
  /** Held by the screen, because a row unmounts when its list is collapsed. */
  value: boolean;
  onChange(value: boolean, reference: string): void;
  testID: string;
};

/** Renders a device with a checkbox. */
export function DeviceCheckBoxSection({ device, value, onChange, testID }: Props) {
  const styles = useThemedStyles(createStyles);
  const { trackSectionAction } = useSectionCtx();

  function toggle() {
    trackSectionAction(value ? elements.deviceCheckboxUnselected : elements.deviceCheckboxSelected);
    onChange(!value, device.reference);
  }

  return (
    <View style={styles.row}>
      <CheckBox
        accessibilityLabel={device.displayName}
        animatedDuration={0.1}
        value={value}
        onChange={toggle}
        viewStyle={styles.checkBox}
        testID={testID}
      />
      <Pressable {...touchArea} onPress={toggle} style={styles.device}>
        <IconTitleSection
          icon={device.icon}
          title={device.name}
          subtitle={device.model}
          isTitlePII
        />
      </Pressable>
    </View>
  );
}

const createStyles = themed(({ accessibility, spacing }) => ({
  row: { flexDirection: 'row', alignItems: 'center' },
  checkBox: Platform.OS === 'ios' ? { marginRight: spacing.l } : accessibility.touchableArea,
  device: { flex: 1, paddingVertical: spacing.sm },
}));
