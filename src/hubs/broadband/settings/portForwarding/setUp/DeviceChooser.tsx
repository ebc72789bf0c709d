import { PodText, usePodText } from 'content/pod';
import { Dropdown } from 'design/dropdown';
import type { Device } from '../../../network/model';

type Props = { choices: readonly Device[]; device?: Device; onChoose(reference: string): void };

export function DeviceChooser({ choices, device, onChoose }: Props) {
  const label = usePodText('sub_heading');
  return (
    <>
      <Dropdown
        items={choices.map(({ displayName, reference }) => ({
          text: displayName,
          value: reference,
        }))}
        // Looked up at each render, because a refetch may change the device's position in the list.
        initialValue={device && choices.indexOf(device)}
        onPress={({ item }) => onChoose(item.value)}
        label={label}
        placeholder={label}
        accessibilityLabel={label}
        isDropdownPII
      />
      <PodText component="body" type="body2" />
    </>
  );
}
