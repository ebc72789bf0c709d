import { createStackNavigator } from '@react-navigation/stack';
import { Button } from 'design/buttons';
import {
  ModalWithHeader,
  ScreenWithHeader,
  ScreenWithHeroImage,
  ScreenWithLoading,
  Spacer,
} from 'design/frames';
import { GradientText, Text } from 'design/text';
import { theme, useTheme } from 'design/theme';
import { fillArray, noop } from 'helpers/values';
import { View } from 'react-native';

const refresh = () => new Promise((resolve) => setTimeout(resolve, 2000));

const Paragraphs = () =>
  fillArray(12, (_, index) => (
    <Text key={index} type="body2">
      See what you hold with us, change it, and find out what else there is for your home.
    </Text>
  ));

export const Screen = () => (
  <ScreenWithHeader title="Broadband" onRefreshPull={refresh}>
    {Paragraphs()}
  </ScreenWithHeader>
);

export const EmptyTab = () => <ScreenWithHeader />;

export const LongTitle = () => (
  <ScreenWithHeader goBack title="Everything that is connected to your home WiFi right now" />
);

export const LoadingScreen = () => <ScreenWithHeader title="Broadband" isLoading retry={noop} />;

export const FailedScreen = () => <ScreenWithHeader title="Broadband" isError retry={noop} />;

export const DecidingScreen = () => (
  <ScreenWithLoading
    title="Mobile"
    message="Please wait, we are loading your mobile information now..."
  />
);

function Hero() {
  const { colors, spacing } = useTheme();
  return (
    <View style={{ padding: spacing.l, backgroundColor: colors.grey5 }}>
      <GradientText
        text="Everything you love, in one place"
        textType="display1"
        gradientStyle="tvPrimaryGradient"
      />
    </View>
  );
}

export const HeroScreen = () => (
  <ScreenWithHeroImage
    title="TV"
    hero={<Hero />}
    onRefreshPull={refresh}
    isRefreshControlEnabled
    hasPaddingBottom
  >
    <Spacer spacing="l" />
    <View style={{ marginHorizontal: theme.screens.marginHorizontal }}>{Paragraphs()}</View>
  </ScreenWithHeroImage>
);

const { Navigator, Screen: Route } = createStackNavigator();

const leaveAlert = {
  displayAlert: true,
  title: 'Leave without saving?',
  body: 'Your changes will be lost.',
  cancel: 'Stay',
  confirm: 'Leave',
};

/** Two screens of one modal. The second asks for confirmation before it closes. */
export const Modal = () => (
  <Navigator screenOptions={{ headerShown: false, cardStyle: { flex: 1 } }}>
    <Route name="first">
      {({ navigation }) => (
        <ModalWithHeader title="Pause a device" isFirstScreen onRefreshPull={refresh}>
          <Button text="Go on" onPress={() => navigation.navigate('second')} testID="go-on" />
        </ModalWithHeader>
      )}
    </Route>
    <Route name="second">
      {() => (
        <ModalWithHeader title="For how long would you like to pause it?" alert={leaveAlert}>
          {(leave) => <Button type="secondary" text="Cancel" onPress={leave} />}
        </ModalWithHeader>
      )}
    </Route>
  </Navigator>
);

export const EmptyModal = () => <ModalWithHeader logo />;

export const LoadingModal = () => <ModalWithHeader title="Your bill" isLoading />;

export const FailedModal = () => <ModalWithHeader title="Your bill" isError retry={noop} />;
