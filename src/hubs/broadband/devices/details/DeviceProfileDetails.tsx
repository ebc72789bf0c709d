import { PodSection } from 'content/pod';
import { IconText } from 'design/tiles';
import { ScreenNames } from 'helpers/screens';
import { ProfileCard } from '../../network/cards';
import type { Device, DeviceProfile } from '../../network/model';
import { useCorvNavigation } from '../../network/opening';
import { ListWrapper, SectionDivider } from '../../network/views';
import type { AssignDeviceParams } from '../assign/AssignDeviceModal';

type Props = { device: Device; profile?: DeviceProfile };

/** Shows the device's profile, with a button that changes it. */
export function DeviceProfileDetails({ device: { reference }, profile }: Props) {
  const { nav, navigate } = useCorvNavigation();

  const params: AssignDeviceParams = { device: { reference } };
  const assign = () => nav({ screen: ScreenNames.CORV_ASSIGN_DEVICE_MODAL, params });
  const openProfile = () =>
    navigate(ScreenNames.CORV_PROFILE_DETAIL_SCREEN, { groupReference: profile?.reference });

  return (
    <PodSection sectionKey=".profileDetails">
      {({ getText, getCta }) => (
        <>
          <SectionDivider />
          <ListWrapper
            title={getText().heading}
            buttonText={getCta('manageCta')?.text}
            buttonAccessibilityLabel={getCta('manageCta')?.accessible_title}
            onPress={assign}
            noChildrenItem={<IconText text={getCta('iconCta')?.text ?? ''} />}
          >
            {profile && <ProfileCard profile={profile} onPress={openProfile} />}
          </ListWrapper>
        </>
      )}
    </PodSection>
  );
}
