import { PodButton } from 'content/buttons';
import { CmsModal } from 'content/frames';
import { Pod, type PodHelpers, PodSection, PodText, SectionText } from 'content/pod';
import { useOnFocus } from 'core/loading/useOnFocus';
import { Info } from 'design/icons';
import { ShowAll } from 'design/lists';
import { themed, useTheme, useThemedStyles } from 'design/theme';
import { Divider, InfoTile } from 'design/tiles';
import { elements, sections } from 'helpers/analyticsKeys';
import { ScreenRegistry } from 'helpers/screens';
import { decodeCorvUnicodeString } from 'helpers/text';
import { type Device, Devices } from 'hubs/broadband/network/model';
import { useCorvContext } from 'hubs/broadband/network/provider';
import { View } from 'react-native';
import { getLeaveAlert, useUpdateDevices } from '../../../network/changes';
import { useCorvNavigation } from '../../../network/opening';
import { ModalForm } from '../../../network/views/ModalForm';
import { MissingDevice } from '../MissingDevice';
import { DeviceCheckBoxSection } from './DeviceCheckBoxSection';
import { chooseSaveAlert } from './deviceChanges';
import { useDeviceChanges } from './useDeviceChanges';
import { useEditAssignedDevices } from './useEditAssignedDevices';

type Props = { route: { params?: { groupReference?: string; groupName?: string } } };

const entry = ScreenRegistry.CORV_MANAGE_DEVICES_SCREEN;
const alertPods = `${entry.name}.alertPod`;

/**
 * Lets the customer choose the devices of a profile. Lists the profile's own devices, unassigned
 * devices and the devices of other profiles.
 */
export function ManageDevicesScreen({ route }: Props) {
  const { groupReference: reference = '', groupName = '' } = route.params ?? {};
  const styles = useThemedStyles(createStyles);
  const { colors } = useTheme();
  const { goBack } = useCorvNavigation();
  const { corvQuery } = useCorvContext();
  useOnFocus(useUpdateDevices());
  const hub = corvQuery.data?.hub ?? undefined;
  const ownOrFree = hub?.getDevicesByGroupReferenceOrUnassigned(reference) ?? [];
  const others = Devices.sortDevicesByConnection(
    hub?.getDevicesAssignedToOtherProfiles(reference) ?? [],
  );

  const { changes, isTicked, onChange } = useDeviceChanges(reference, hub);
  const hasChanges = changes.length > 0;
  const saveAlert = chooseSaveAlert(changes, reference, hub);
  const edit = useEditAssignedDevices(reference);
  const save = () => edit.mutate(changes);
  const leaveAlert = (name: string) =>
    hasChanges ? getLeaveAlert(`${alertPods}.${name}`, edit) : undefined;

  const renderList = (devices: readonly Device[], listID: string, rowID: string) => (
    <ShowAll threshold={3} testID={listID}>
      {devices.map((device) => (
        <DeviceCheckBoxSection
          key={device.reference}
          device={device}
          value={isTicked(device)}
          onChange={onChange}
          testID={rowID}
        />
      ))}
    </ShowAll>
  );

  const renderFooter = ({ getAlert, getSection }: PodHelpers) => (
    <PodSection sectionKey=".manageDevices" analyticsName={sections.manageDevices}>
      <View style={styles.help}>
        <MissingDevice content={getSection('help')} />
      </View>
      <PodButton
        ctaKey=".SaveCta"
        component="spinner"
        disabled={!hasChanges}
        isActive={edit.isPending}
        analyticsElement={elements.confirmDevices}
        onPress={() => getAlert(saveAlert && `${alertPods}.${saveAlert}`, save)}
        testID="save-changes-button"
      />
      <PodButton
        ctaKey=".CancelCta"
        type="secondary"
        onPress={() => getAlert(leaveAlert('profileAlert'), goBack)}
        testID="cancel-button"
      />
    </PodSection>
  );

  return (
    <CmsModal
      cmsKey={entry}
      isLoading={corvQuery.isPending}
      retry={corvQuery.refetch}
      alertPod={leaveAlert('exitAlert')}
    >
      <Pod podKey={entry.name} fieldData={{ profileName: decodeCorvUnicodeString(groupName) }}>
        {(pod) => (
          <ModalForm buttons={renderFooter(pod)}>
            <View style={styles.introduction}>
              <PodText component="sub_heading" {...heading} />
              <PodText component="body" type="body2" />
              <PodText component="disclaimer" type="body3Secondary" />
            </View>
            <PodSection sectionKey=".assignDevices" analyticsName={sections.assignDevices}>
              {ownOrFree.length > 0 ? (
                renderList(
                  ownOrFree,
                  'show-assigned-devices',
                  'device-assigned-to-this-profile-or-unassigned',
                )
              ) : (
                <InfoTile
                  icon={Info}
                  text={pod.getSectionText('info-text').body}
                  testID="info-text"
                />
              )}
            </PodSection>
            {others.length > 0 && (
              <PodSection sectionKey=".reassignDevices" analyticsName={sections.reassignDevices}>
                <Divider color={colors.grey20} />
                <SectionText component="sub_heading" {...heading} />
                {renderList(
                  others,
                  'show-devices-to-reassign',
                  'device-assigned-to-another-profile',
                )}
              </PodSection>
            )}
          </ModalForm>
        )}
      </Pod>
    </CmsModal>
  );
}

const heading = {
  type: 'body1',
  bold: true,
  isPII: true,
  accessibilityRole: 'header',
  'aria-level': 2,
} as const;

const createStyles = themed(({ spacing }) => ({
  introduction: { gap: spacing.s },
  help: { marginHorizontal: spacing.s, marginBottom: spacing.m },
}));
