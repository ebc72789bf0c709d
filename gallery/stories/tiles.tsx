import { Help, Info, Plus, ThemedIcon, Trash } from 'design/icons';
import { Text } from 'design/text';
import { palette } from 'design/theme';
import {
  BannerTile,
  DetailListTile,
  Divider,
  IconText,
  InfoTile,
  NotificationTile,
  OrvoProtectTile,
  ProductSettingsTile,
  ProductTile,
  SmallTile,
  UtilityTile,
} from 'design/tiles';
import { noop } from 'helpers/values';
import { View } from 'react-native';

const list = { gap: 24 };
const grid = { flexDirection: 'row', gap: 16 } as const;

const draw = (drawing: string) =>
  `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 48 48">${drawing}</svg>`,
  )}`;
const heart = draw('<path d="M24 42C4 28 4 8 16 8c5 0 8 5 8 5s3-5 8-5c12 0 12 20-8 34z"/>');
const hills = draw(
  '<rect width="48" height="48" fill="#8ecbff"/><path d="M0 48 18 18l12 14 6-6 12 22z" fill="#2a9d8f"/>',
);

export const Utility = () => (
  <View style={list}>
    <UtilityTile
      title="Check your WiFi in every room of your home"
      iconComponent={<ThemedIcon Icon={Info} size={40} />}
      onPress={noop}
    />
    <UtilityTile
      title="Invite a friend"
      applyTitleGradient
      gradientStyle="bbPrimaryGradient"
      iconUrl={heart}
      onPress={noop}
    >
      <Text type="body2">You both get £50 off your bill</Text>
    </UtilityTile>
    <UtilityTile
      title="Where we work"
      titleColour="action"
      applyImageGradient={false}
      iconUrl={hills}
      onPress={noop}
    />
    <UtilityTile title="Loading" isLoading onPress={noop} />
    <UtilityTile title="Without a picture" hideIconOnLargeText={false} onPress={noop} />
  </View>
);

export const ProductSettings = () => (
  <View>
    <ProductSettingsTile
      title="Voicemail"
      subtitle="How long it rings before it answers"
      image={{ uri: heart }}
      gradientStyle="mobilePrimaryGradient"
      onPress={noop}
      testID="voicemail"
    />
    <ProductSettingsTile
      title="Parental controls"
      image={{ uri: hills }}
      onPress={noop}
      testID="parental-controls"
    />
    <ProductSettingsTile
      title="Roaming"
      image={<ThemedIcon Icon={Plus} size={32} />}
      onPress={noop}
      testID="roaming"
    />
    <ProductSettingsTile title="Without a picture" onPress={noop} testID="no-picture" />
    <ProductSettingsTile
      title="Without a picture's place"
      showFallbackImage={false}
      paddingHorizontal="m"
      onPress={noop}
      testID="no-place"
    />
  </View>
);

export const Banner = () => (
  <BannerTile
    icon={Info}
    heading="Planned work"
    subheading="Your broadband will pause on Tuesday night"
    body="We are making the network in your street quicker. It takes an hour at most."
    onPress={noop}
  />
);

export const Small = () => (
  <View style={list}>
    <View style={grid}>
      <SmallTile
        icon={<ThemedIcon Icon={Trash} size={40} />}
        text="Bins"
        onPress={noop}
        containerStyle={{ flex: 1 }}
      />
      <SmallTile icon={heart} text="Rewards" onPress={noop} containerStyle={{ flex: 1 }} />
    </View>
    <SmallTile text="Without a picture" gradientStyle="bbPrimaryGradient" onPress={noop} />
  </View>
);

export const DetailList = () => (
  <DetailListTile
    title="Add a second SIM to your plan"
    gradient="mobilePrimaryGradient"
    iconTextList={[
      { icon: Plus, text: 'Unlimited calls and texts' },
      { icon: Info, text: 'Keep your number, or take a new one without a contract' },
    ]}
    ctaText="See plans"
    onPress={noop}
  />
);

export const InfoRows = () => (
  <View style={list}>
    <InfoTile text="Need help with your router?" onPress={noop} />
    <InfoTile text="What do the lights on my router mean?" secondIcon={Plus} onPress={noop} />
    <IconText text="Your new speed starts within an hour." />
    <IconText
      text="Restart your hub once, and **wait for the white light**. [More about lights](https://example.com)"
      markdown
      icon={Help}
      iconState="iconPrimary"
    />
    <IconText
      text="An icon at the top of a longer text, which needs at least two lines even in a small size."
      iconAlign="top"
    />
  </View>
);

export const Dividers = () => (
  <View style={list}>
    <Divider requires_full_width />
    <Divider color={palette.negative} />
    <Divider color={palette.negative} viewStyle={{ borderColor: palette.positive }} />
  </View>
);

export const Entries = () => (
  <View style={list}>
    <NotificationTile
      heading="Your order is on its way"
      body="See where it’s got to and what happens next."
      iconComponent={<ThemedIcon Icon={Info} size={36} />}
      onPressHandler={noop}
    />
    <OrvoProtectTile
      heading="Orvo Protect"
      subHeading="Home insurance quotes, cover and claims, all in one place."
      imageUrl={hills}
      onPress={noop}
    />
  </View>
);

export const Products = () => (
  <View style={list}>
    <ProductTile title="Orvo Cinema" image={hills} gradient="greyGradientStripe" onPress={noop} />
    <ProductTile title="Something else in place of a picture" gradient="mobilePrimaryGradient">
      <Text type="display6" center>
        10GB
      </Text>
    </ProductTile>
  </View>
);
