import { sheetOptions } from 'app/navigation/sheetOptions';
import { firebaseDefaults } from 'config/remote';
import { Button } from 'design/buttons';
import { type Route, RouteStack, withOptions } from 'design/navigation';
import { DynamicHeightModal } from 'design/sheets';
import { OverlayModal } from 'design/sheets/OverlayModal';
import { Text } from 'design/text';
import { useTheme } from 'design/theme';
import { ScreenNames } from 'helpers/screens';
import { fillArray, noop } from 'helpers/values';
import { remoteConfig } from 'platform/remoteConfig';
import { type PropsWithChildren, useState } from 'react';
import { View } from 'react-native';
import { DynamicHeightWebViewModal } from 'webPages/sheets/DynamicHeightWebViewModal';

// The gallery does not fetch remote settings, and without allowed hosts no web page loads.
remoteConfig.setDefaults({ ...firebaseDefaults, allowed_hosts: '["orvo.example"]' });

function Padded({ children }: PropsWithChildren) {
  const { screens, spacing } = useTheme();
  return <View style={{ gap: spacing.m, padding: screens.marginHorizontal }}>{children}</View>;
}

const menu: Route = {
  name: ScreenNames.SIM_MENU_MODAL,
  component: () => (
    <DynamicHeightModal title="Alex’s phone" isFirstScreen testID="menu">
      {({ navigateWithAnimation, closePanel }) => (
        <Padded>
          <Text type="body2">12 GB left of 20 GB. Your allowance starts afresh on 1 March.</Text>
          <Button
            text="Change settings"
            onPress={() => navigateWithAnimation(ScreenNames.MOBILE_SETTINGS_MODAL)}
          />
          <Button
            type="secondary"
            text="Get help"
            onPress={() =>
              navigateWithAnimation(ScreenNames.DYNAMIC_HEIGHT_WEB_VIEW_MODAL, {
                title: 'Help',
                url: '/help',
                testID: 'help',
                enablePubSub: false,
              })
            }
          />
          <Button type="secondary" text="Done" onPress={closePanel} />
        </Padded>
      )}
    </DynamicHeightModal>
  ),
};

const settings: Route = {
  name: ScreenNames.MOBILE_SETTINGS_MODAL,
  component: ({ route }) => (
    <DynamicHeightModal {...route.params} title="Settings" testID="settings">
      <Padded>
        {fillArray(30, (_, index) => (
          <Text key={index} type="body2">
            Choose what this phone may do when you travel, and what it may spend.
          </Text>
        ))}
      </Padded>
    </DynamicHeightModal>
  ),
};

const page: Route = {
  name: ScreenNames.DYNAMIC_HEIGHT_WEB_VIEW_MODAL,
  component: DynamicHeightWebViewModal,
};

const Sheets = () => (
  <RouteStack routes={[menu, settings, page]} screenOptions={{ animation: 'none' }} />
);

const home: Route = {
  name: ScreenNames.HOME_SCREEN,
  component: ({ navigation }) => (
    <Padded>
      <Text type="heading1">Mobile</Text>
      <Button
        text="Open the menu"
        onPress={() => navigation.navigate(ScreenNames.DYNAMIC_HEIGHT_MODAL_NAVIGATOR)}
      />
      <Text type="body2">A sheet rises over this screen and darkens it.</Text>
    </Padded>
  ),
};

const places = [
  home,
  ...withOptions(sheetOptions, [
    { name: ScreenNames.DYNAMIC_HEIGHT_MODAL_NAVIGATOR, component: Sheets },
  ]),
];

/** A sheet that can open a long sheet and a web page. */
export const DynamicHeight = () => <RouteStack routes={places} />;

export function Overlay() {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <Padded>
      <Button text="Share your WiFi" onPress={() => setIsOpen(true)} />
      <OverlayModal displayModal={isOpen} setDisplayModal={setIsOpen} testID="share-wifi">
        <Padded>
          <Text type="heading2">Join our WiFi</Text>
          <Text type="body2">Point the camera of your guest’s phone at the code.</Text>
          <Button text="Copy the password" onPress={noop} />
        </Padded>
      </OverlayModal>
    </Padded>
  );
}

export const OverlayLoading = () => {
  const [isOpen, setIsOpen] = useState(false);
  return (
    <Padded>
      <Button text="Open while it loads" onPress={() => setIsOpen(true)} />
      <OverlayModal displayModal={isOpen} setDisplayModal={setIsOpen} isLoading />
    </Padded>
  );
};
