import { useNavigation } from '@react-navigation/native';
import { myProfile } from 'config/copy/account';
import { Pod } from 'content/pod';
import { StylableSection } from 'design/press';
import { NotificationTile } from 'design/tiles';
import { elements, sections } from 'helpers/analyticsKeys';
import { ScreenNames } from 'helpers/screens';
import { View } from 'react-native';
import { GradientVanRoofRack } from './GradientVanRoofRack';

const van = (
  <GradientVanRoofRack
    size={36}
    gradient="productPrimaryGradient"
    color="black"
    testID="order-tracking-icon"
  />
);

export function OrderTrackingTile() {
  const { navigate } = useNavigation();

  const openOrders = (url = '') =>
    navigate(ScreenNames.WEB_VIEW_MODAL, {
      title: myProfile.myOrders.title,
      url,
      testID: 'order-tracking-webview',
    });

  return (
    <StylableSection name={sections.orderTracking} showGutter marginTopSize="l" isAnimated>
      <Pod podKey="zuviz3.orderTrackingTile">
        {({ getText, getCtaByIndex }) => (
          <View testID="order-tracking-tile">
            <NotificationTile
              heading={getText().heading}
              body={getText().sub_heading}
              iconComponent={van}
              onPressHandler={() => openOrders(getCtaByIndex(0)?.url)}
              analyticsElement={elements.viewYourOrders}
              testID="order-tracking"
            />
          </View>
        )}
      </Pod>
    </StylableSection>
  );
}
