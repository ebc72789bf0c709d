import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { myProfile } from 'config/copy/account';
import { Pod } from 'content/pod';
import { StylableSection } from 'design/press';
import { LoadingSpinner } from 'design/spinners';
import { NotificationTile } from 'design/tiles';
import { elements, sections } from 'helpers/analyticsKeys';
import { ScreenNames } from 'helpers/screens';
import { useCallback, useEffectEvent } from 'react';
import { View } from 'react-native';
import { GradientVanRoofRack } from './GradientVanRoofRack';

type Props = { isStale: boolean; isLoading: boolean; refetch: () => void };

const van = (
  <GradientVanRoofRack
    size={36}
    gradient="productPrimaryGradient"
    color="black"
    testID="order-tracking-icon"
  />
);

export function OrderTrackingTile({ isStale, isLoading, refetch }: Props) {
  const { navigate } = useNavigation();

  const refresh = useEffectEvent(() => {
    if (isStale) refetch();
  });
  useFocusEffect(useCallback(() => refresh(), []));

  const openOrders = (url = '') =>
    navigate(ScreenNames.WEB_VIEW_MODAL, {
      title: myProfile.myOrders.title,
      url,
      testID: 'order-tracking-webview',
    });

  if (isLoading) return <LoadingSpinner />;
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
