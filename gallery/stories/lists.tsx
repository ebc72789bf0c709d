import { Card } from 'design/cards';
import { Info, ThemedIcon, Trash } from 'design/icons';
import {
  BasicCarousel,
  CarouselHeader,
  type CarouselItem,
  CheckBox,
  ShowAll,
  SimpleList,
} from 'design/lists';
import { NavigationListItem } from 'design/lists/NavigationListItem';
import { Text } from 'design/text';
import { palette } from 'design/theme';
import { fillArray, noop } from 'helpers/values';
import { View } from 'react-native';

type Offer = { title: string; text: string };

const row = { flexDirection: 'row', gap: 16 } as const;

const tile = { width: 280, marginRight: 16, marginTop: 16, marginBottom: 4 };
const upToTheEdges = { marginHorizontal: -16 };

const offers = fillArray(100, (_, index) => ({
  title: `Offer ${index + 1}`,
  text:
    index % 3 ? 'Half price for six months' : 'Half price for six months, and no set-up fee at all',
}));

const OfferCard = ({ item, index }: { item: CarouselItem<Offer>; index: number }) => (
  <View style={[tile, index === 0 && { marginLeft: 16 }]}>
    <Card
      onPress={noop}
      gradientStyle="tvPrimaryGradient"
      accessibilityHint={item.accessibilityHint}
    >
      <Text type="body1Medium">{item.title}</Text>
      <Text type="body2">{item.text}</Text>
    </Card>
  </View>
);

export const HundredCardsThatSnap = () => (
  <View>
    <CarouselHeader header="Offers for you" itemCount={offers.length} />
    <BasicCarousel items={offers} renderItem={OfferCard} styles={upToTheEdges} tileWidth={296} />
  </View>
);

export const HundredCardsThatRoll = () => (
  <View>
    <CarouselHeader header="Offers for you" hideCount />
    <BasicCarousel items={offers} renderItem={OfferCard} />
  </View>
);

export const LongHeader = () => (
  <CarouselHeader header="Everything that waits for you in our shops this week" itemCount={3} />
);

const devices = [
  { title: 'Kitchen speaker', subtitle: 'Online', icon: Info, itemId: 'speaker' },
  {
    title: 'Ada’s phone',
    subtitle: 'Offline since this morning',
    subtitleColor: palette.negative,
    icon: Info,
    itemId: 'phone',
  },
  { title: 'Printer', icon: Info, itemId: 'printer' },
  { title: 'The television in the living room upstairs', icon: Info, itemId: 'tv' },
];

export const Rows = () => <SimpleList data={devices} onItemPress={noop} showDisclosure />;

export const SelectableRows = () => <SimpleList data={devices} selectable />;

export const FoldedRows = () => (
  <SimpleList data={devices} collapsible titleType="body2Medium" subtitleType="body3" />
);

export const NoRows = () => (
  <SimpleList emptyListItem={<Text type="body2">Nothing is connected yet.</Text>} collapsible />
);

export const HundredRows = () => (
  <SimpleList
    data={offers.map(({ title, text }) => ({ title, subtitle: text, itemId: title, icon: Info }))}
    onItemPress={noop}
    showDisclosure
  />
);

export const Menu = () => (
  <View>
    <NavigationListItem title="My Details" onPress={noop} />
    <NavigationListItem title="A title long enough to need a second line" onPress={noop} />
    <NavigationListItem
      title="Sign out"
      textType="navListItemAction"
      accessibilityRole="button"
      onPress={noop}
    />
  </View>
);

export const CheckBoxes = () => (
  <View style={row}>
    <CheckBox accessibilityLabel="Empty at first" onChange={noop} />
    <CheckBox accessibilityLabel="Ticked at first" onChange={noop} initialValue />
    <CheckBox accessibilityLabel="Always ticked" onChange={noop} value />
  </View>
);

export const ShowAllOfFive = () => (
  <ShowAll testID="show-all">
    {fillArray(5, (_, index) => (
      <View key={`${index}`} style={[row, { padding: 12 }]}>
        <ThemedIcon Icon={Trash} size={24} />
        <Text type="body2">Thing {index + 1}</Text>
      </View>
    ))}
  </ShowAll>
);
