import { Card, CardTopBar, DisclosureCard, ExpandingCard, IconTitleSection } from 'design/cards';
import { Help, Info, Plus, ThemedIcon, Trash } from 'design/icons';
import { Text } from 'design/text';
import { palette } from 'design/theme';
import { noop } from 'helpers/values';
import { View } from 'react-native';

const list = { gap: 24 };
const bill = <Text type="body1">Your next bill is due on 4 May</Text>;

export const Plain = () => (
  <View style={list}>
    <Card>{bill}</Card>
    <Card shadow={false} border>
      {bill}
    </Card>
  </View>
);

export const Underlined = () => (
  <View style={list}>
    <Card gradientStyle="orvoPrimaryGradient" onPress={noop}>
      {bill}
    </Card>
    <Card colorStyle="positive" onPress={noop}>
      {bill}
    </Card>
    <Card gradientStyle="bbPrimaryGradient" colorStyle="lumira" border onPress={noop}>
      {bill}
    </Card>
  </View>
);

export const WithTopBar = () => (
  <Card
    onPress={noop}
    topBar={
      <CardTopBar
        icon={<ThemedIcon Icon={Info} size={24} viewStyle={{ marginRight: 8 }} />}
        textContent="Something that you may want to know"
        containerStyle={{ backgroundColor: palette.grey5 }}
      />
    }
  >
    {bill}
  </Card>
);

export const WithHeaderAndFooter = () => (
  <Card
    onPress={noop}
    header={<Text type="heading3">May</Text>}
    footer={
      <Text type="link" onPress={noop} style={{ padding: 16 }}>
        Ways to pay
      </Text>
    }
    showFooter
  >
    {bill}
  </Card>
);

export const Disclosure = () => (
  <View style={list}>
    <DisclosureCard title="Add a device" icon={Plus} onPress={noop} />
    <DisclosureCard
      title="Caf\u00e9 television in the conservatory"
      subtitle="Offline since this morning"
      subtitleColor={palette.negative}
      icon={Trash}
      gradientStyle="bbPrimaryGradient"
      onPress={noop}
    />
    <DisclosureCard
      title="Someone you know"
      image={<View style={{ width: 40, height: 40, backgroundColor: palette.grey20 }} />}
      onPress={noop}
    />
  </View>
);

const answer = (
  <Text type="body2">Your price stays the same for the whole length of your contract.</Text>
);

export const Expanding = () => (
  <View style={list}>
    <ExpandingCard title="What happens to my price?" icon={Help}>
      {answer}
    </ExpandingCard>
    <ExpandingCard
      title="What happens to my price?"
      state="expanded"
      gradientStyle="tvPrimaryGradient"
    >
      {answer}
    </ExpandingCard>
  </View>
);

export const Titles = () => (
  <View style={list}>
    <IconTitleSection title="A title alone" />
    <IconTitleSection
      title="Everything"
      subtitle="A second line that is long enough to need a third one"
      icon={Info}
      iconColor="positive"
      disclosureIcon={Plus}
      lozenge={<Text type="caption">New</Text>}
    />
    <IconTitleSection title="With a status" iconWithStatus={<Info size={32} color="green" />} />
  </View>
);
