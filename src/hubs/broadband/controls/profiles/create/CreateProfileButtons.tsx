import { PodButton } from 'content/buttons';
import { usePodContext } from 'content/pod';
import { elements, sections } from 'helpers/analyticsKeys';

type Props = {
  hasDevices: boolean;
  /** True if at least one ticked device belongs to another profile. */
  movesDevices: boolean;
  isCreating: boolean;
  onCreate(): void;
};

/**
 * Renders one button for creating the profile with devices and one for creating it without. Only
 * one of them is enabled.
 */
export function CreateProfileButtons({ hasDevices, movesDevices, isCreating, onCreate }: Props) {
  const { getAlert } = usePodContext().helpers;
  const question = movesDevices ? 'zuviz3.createGroup.reassignAlert' : undefined;

  return (
    <>
      <PodButton
        ctaKey="zuviz3.createGroupHelp.createProfileCta"
        component="spinner"
        disabled={!hasDevices}
        isActive={isCreating && hasDevices}
        analyticsElement={elements.finishProfile}
        onPress={() => getAlert(question, onCreate, sections.reassignDevicesDialog)}
      />
      <PodButton
        ctaKey="zuviz3.createGroupHelp.saveLaterCta"
        component="spinner"
        type="plain"
        disabled={hasDevices}
        isActive={isCreating && !hasDevices}
        analyticsElement={elements.finishProfileLater}
        onPress={onCreate}
      />
    </>
  );
}
