import { PodSection, usePodContext } from 'content/pod';
import { IconCTA } from 'design/buttons';
import { SegmentedControl, TabStyles } from 'design/choices';
import { Magnifier, PlusInCircle } from 'design/icons';
import { themed, useIsFontScaled, useThemedStyles } from 'design/theme';
import { IconText } from 'design/tiles';
import { elements, sections } from 'helpers/analyticsKeys';
import { ScreenNames } from 'helpers/screens';
import { useMemo } from 'react';
import { View } from 'react-native';
import { DeviceList } from '../../network/cards';
import { type Device, Devices } from '../../network/model';
import { useConnectDevice, useCorvNavigation } from '../../network/opening';
import { useCorvContext } from '../../network/provider';

const tabs = [
  {
    key: 'connected',
    list: 'connectedDevices',
    analyticsElement: elements.devicesConnectedSegment,
  },
  {
    key: 'disconnected',
    list: 'disconnectedDevices',
    analyticsElement: elements.devicesDisconnectedSegment,
  },
] as const;

/**
 * Lists the connected and the disconnected devices in two tabs, next to buttons for finding and
 * connecting a device.
 */
export function DeviceSegments() {
  const network = useCorvContext();
  const { getSectionText } = usePodContext().helpers;

  const segments = tabs.map(({ key, list, analyticsElement }) => ({
    key,
    analyticsElement,
    headingText: getSectionText(`.${key}`).heading,
    segmentView: (
      // Without a key, both tabs would share the "Show all" state of their lists.
      <PodSection key={key} sectionKey={`.${key}`} analyticsName={sections[list]}>
        {({ getText }) => <SortedDevices devices={network[list]} emptyText={getText().body} />}
      </PodSection>
    ),
  }));

  return (
    <SegmentedControl
      segments={segments}
      tabStyle={TabStyles.LeftAligned}
      useFontScaling
      isCompact={useIsFontScaled()}
      additionalComponent={<FindOrAdd />}
    />
  );
}

function SortedDevices({ devices, emptyText }: { devices: Device[]; emptyText: string }) {
  const styles = useThemedStyles(createStyles);
  const sorted = useMemo(() => Devices.sortAllDevices(devices), [devices]);
  return (
    <View style={styles.list}>
      <DeviceList devices={sorted} emptyListItem={<IconText text={emptyText} />} />
    </View>
  );
}

function FindOrAdd() {
  const styles = useThemedStyles(createStyles);
  const { navigate } = useCorvNavigation();
  const connectDevice = useConnectDevice();

  const buttons = [
    {
      sectionKey: '.searchForADevice',
      icon: Magnifier,
      analyticsElement: elements.searchDevice,
      onPress: () => navigate(ScreenNames.CORV_DEVICES_SEARCH_SCREEN),
    },
    {
      sectionKey: '.connectADevice',
      icon: PlusInCircle,
      analyticsElement: elements.connectDevice,
      onPress: connectDevice,
    },
  ];

  return (
    <View style={styles.buttons}>
      {buttons.map(({ sectionKey, ...button }) => (
        <PodSection key={sectionKey} sectionKey={sectionKey}>
          {({ getText }) => (
            <IconCTA {...button} state="iconPrimary" accessibilityLabel={getText().heading} />
          )}
        </PodSection>
      ))}
    </View>
  );
}

const createStyles = themed(({ spacing }) => ({
  list: { marginTop: spacing.s },
  buttons: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: spacing.l,
    marginLeft: spacing.m,
  },
}));
