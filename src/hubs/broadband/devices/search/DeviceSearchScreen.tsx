import { deviceSearch } from 'config/copy/homeWifi/devices';
import { CmsScreenWithHeader } from 'content/frames';
import { Pod, PodSection } from 'content/pod';
import { AboveKeyboard } from 'design/frames';
import { sections } from 'helpers/analyticsKeys';
import { ScreenRegistry } from 'helpers/screens';
import { useMemo } from 'react';
import { DeviceCard } from '../../network/cards';
import { type Device, Devices } from '../../network/model';
import {
  generateChipsAccessibilityLabel,
  getFilterLabels,
  isSelectedDeviceType,
  isTextInDeviceName,
} from '../../network/model/devices/deviceFilters';
import { useCorvContext, useHubPage, withoutForgotten } from '../../network/provider';
import { NoDeviceFound } from './NoDeviceFound';
import { Search } from './Search';

const fill = { flex: 1 };

/**
 * Returns undefined if all devices are of one kind, because the chips "All" and that kind would
 * then give the same list.
 */
function getFilterConfig(devices: readonly Device[]) {
  const filterChipItems = getFilterLabels(devices);
  if (filterChipItems.length <= 2) return undefined;
  return {
    accessibilityLabel: deviceSearch.chipsAccessibilityLabel,
    filter: isSelectedDeviceType,
    filterChipItems,
    describeChip: generateChipsAccessibilityLabel,
  };
}

/** Finds any device in the home by name and kind. */
export function DeviceSearchScreen() {
  const { hub, frame, refresh } = useHubPage({ isInTab: true });
  const { forgottenDevices } = useCorvContext();
  const devices = useMemo(
    () => withoutForgotten(hub?.allDevices ?? [], forgottenDevices),
    [hub, forgottenDevices],
  );

  return (
    <AboveKeyboard>
      <CmsScreenWithHeader
        {...frame}
        cmsKey={ScreenRegistry.CORV_DEVICES_SEARCH_SCREEN}
        goBack
        scrollEnabled={false}
        spacing="none"
        pageStyle={fill}
        innerPageStyle={fill}
      >
        <Pod podKey=".pod">
          <PodSection sectionKey=".placeholder">
            {({ getText }) => (
              <Search<Device>
                items={devices}
                search={isTextInDeviceName}
                sort={Devices.sortAllDevices}
                filterConfig={getFilterConfig(devices)}
                renderItem={(device) => <DeviceCard device={device} />}
                keyExtractor={({ reference }) => reference}
                emptyItem={(text) => <NoDeviceFound text={text} />}
                placeholder={getText().body}
                onRefreshPull={refresh}
                analyticsSection={sections.searchDevices}
              />
            )}
          </PodSection>
        </Pod>
      </CmsScreenWithHeader>
    </AboveKeyboard>
  );
}
