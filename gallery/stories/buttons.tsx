import { Button, type ButtonType, ButtonWithIcon, IconCTA } from 'design/buttons';
import { ChevronRight, Cross, Plus, Trash } from 'design/icons';
import { noop } from 'helpers/values';
import { useState } from 'react';
import { View } from 'react-native';

const types: ButtonType[] = ['primary', 'secondary', 'plain', 'basic', 'danger', 'link'];

const beforeText = { marginRight: 8 };

export const Enabled = () =>
  types.map((type) => <Button key={type} text={`A ${type} button`} type={type} onPress={noop} />);

export const Disabled = () =>
  types.map((type) => (
    <Button key={type} text={`A ${type} button`} type={type} onPress={noop} disabled />
  ));

export const LongTexts = () => (
  <View>
    <Button text="Yes, switch on the parental controls for all devices" onPress={noop} />
    <Button text="Personalisation" onPress={noop} />
    <ButtonWithIcon
      text="Telecommunications"
      trailingIcon={ChevronRight}
      onPress={noop}
      testID="long"
    />
  </View>
);

export function PressedOnceASecond() {
  const [presses, setPresses] = useState(0);
  return (
    <Button
      text={`Pressed ${presses} times`}
      type="secondary"
      onPress={() => setPresses(presses + 1)}
      debounceTimer={1000}
      testID="once-a-second"
    />
  );
}

export const WithIcon = () => (
  <View style={{ gap: 16, alignItems: 'flex-start' }}>
    <ButtonWithIcon
      text="Add a rule"
      leadingIcon={Plus}
      leadingStyle={beforeText}
      onPress={noop}
      testID="add"
    />
    <ButtonWithIcon text="See your bill" trailingIcon={ChevronRight} onPress={noop} testID="bill" />
    <ButtonWithIcon
      text="Remove this device from the list"
      leadingIcon={Trash}
      iconState="error"
      leadingStyle={beforeText}
      onPress={noop}
      testID="remove"
    />
  </View>
);

export const IconAlone = () => (
  <IconCTA
    icon={Cross}
    onPress={noop}
    accessibilityLabel="Close"
    style={{ alignSelf: 'flex-start' }}
  />
);
