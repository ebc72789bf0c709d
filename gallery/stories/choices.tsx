import { ChipList, RadioList, SegmentedControl, TabStyles, Toggle } from 'design/choices';
import { Info, ThemedIcon } from 'design/icons';
import { Text } from 'design/text';
import { palette } from 'design/theme';
import { noop } from 'helpers/values';
import { type ComponentProps, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

type RadioProps = ComponentProps<typeof RadioList<string>>;

function Radio({ selectedValue, ...props }: RadioProps) {
  const [value, setValue] = useState(selectedValue);
  return <RadioList {...props} selectedValue={value} onValueChange={setValue} />;
}

const pauses = ['Until I wake it up', '30 minutes', '1 hour', '2 hours', 'Set a custom timer'].map(
  (title) => ({ title, value: title }),
);

export const Radios = () => (
  <Radio accessibilityLabel="Length" data={pauses} selectedValue="1 hour" testID="pause" />
);

export const RadiosInError = () => (
  <Radio
    accessibilityLabel="Length"
    data={pauses.slice(0, 2)}
    error={{ displayError: true, message: 'Please choose how long' }}
    testID="in-error"
  />
);

export const TruncatedRadios = () => (
  <Radio accessibilityLabel="Length" data={pauses} truncateList testID="truncated" />
);

const Picture = ({ style }: { style: StyleProp<object> }) => (
  <View style={[style as StyleProp<ViewStyle>, { backgroundColor: palette.grey10 }]} />
);

export const RadiosWithPictures = () => (
  <Radio
    accessibilityLabel="Colour"
    data={[
      { title: 'Black', subtitle: 'In stock', value: 'black', mediaKey: '.black' },
      { title: 'White', subtitle: 'Back in two weeks', value: 'white', mediaKey: '.white' },
    ]}
    selectedValue="white"
    MediaImage={Picture}
    testID="colour"
  />
);

export const RadiosWithDevices = () => (
  <Radio
    accessibilityLabel="Device"
    data={[
      { title: 'Ada’s phone', value: 'a', iconConfig: { icon: Info, status: 'online' } },
      {
        title: 'Printer',
        subtitle: 'Seen yesterday',
        value: 'b',
        iconConfig: { icon: Info, status: 'offline' },
      },
    ]}
    selectedValue="a"
    testID="device"
  />
);

export const Chips = () => (
  <ChipList
    accessibilityLabel="Genre"
    items={['All', 'Films', 'Sport', 'Children', 'News and more'].map((label) => ({ label }))}
    onPress={noop}
  />
);

export const FewChips = () => (
  <ChipList
    accessibilityLabel="Status"
    items={[{ label: 'All' }, { label: 'Online' }]}
    onPress={noop}
  />
);

const toSegments = (headings: string[]) =>
  headings.map((heading) => ({
    key: heading,
    headingText: heading,
    segmentView: <Text type="body2">Here is {heading}.</Text>,
  }));

export const Segments = () => <SegmentedControl segments={toSegments(['Devices', 'Profiles'])} />;

export const FourSegments = () => (
  <SegmentedControl
    segments={toSegments(['Today', 'Week', 'Month', 'Year'])}
    initialIndex={2}
    useFontScaling
  />
);

export const SegmentsToTheLeft = () => (
  <SegmentedControl
    segments={toSegments(['Active', 'Inactive']).map((segment) => ({
      ...segment,
      gradientStyle: 'bbPrimaryGradient',
    }))}
    tabStyle={TabStyles.LeftAligned}
    additionalComponent={<ThemedIcon Icon={Info} size={24} />}
    useFontScaling
  />
);

function Switch(props: Partial<ComponentProps<typeof Toggle>>) {
  const [isOn, setIsOn] = useState(true);
  return <Toggle {...props} value={isOn} onValueChange={() => setIsOn(!isOn)} />;
}

export const Toggles = () => (
  <View style={{ flexDirection: 'row', gap: 24 }}>
    <Switch />
    <Toggle value={false} onValueChange={noop} />
    <Switch sizeScale={0.8} />
  </View>
);
