import { StackActions, useFocusEffect, useNavigation } from '@react-navigation/native';
import { tv } from 'config/copy/tv';
import type { ContentCta } from 'core/content';
import { type UserProfileQuery, useUserProfileQuery } from 'core/operations/userProfile.generated';
import { theme } from 'design/theme';
import { showToast } from 'design/toast';
import { ScreenNames } from 'helpers/screens';
import { useCallback, useRef, useState } from 'react';
import type { WebPageParams } from 'webPages/screens/webPageParams';

export const testIDPrefix = 'tv-prospect-native-l2-hardware';

const texts = tv.nativeProspect;

const textStyle = {
  fontFamily: theme.fontFamilies.orvoMedium,
  paddingLeft: theme.spacing.s,
  paddingRight: theme.spacing.xl,
};

function selectHasTv({ me }: UserProfileQuery) {
  const { tv, zelt } = me?.portfolio ?? {};
  return !!tv || !!zelt;
}

/**
 * Returns a function that opens the web page of a button. After a purchase on that page, closes the
 * sales screens and shows a confirmation.
 */
export function useBuyHardware() {
  const navigation = useNavigation();
  const hasPurchasedZELTRef = useRef(false);
  // The page that confirms an order may never load, so a refetched profile with TV counts as a
  // purchase too.
  const { data: hasTv } = useUserProfileQuery({}, { select: selectHasTv });
  const [hadTv] = useState(hasTv);
  const hasNewTv = hadTv === false && hasTv === true;
  const hasVisitedShop = useRef(false);

  useFocusEffect(
    useCallback(() => {
      if (!hasPurchasedZELTRef.current && !hasNewTv) return;
      hasPurchasedZELTRef.current = false;
      // Also closes the sales pages underneath, because the customer has TV now.
      navigation.dispatch(StackActions.popToTop());
      // Without a visit to the shop, the new TV is from an earlier order, which has been confirmed.
      if (hasVisitedShop.current)
        showToast(texts.purchaseConfirmationToast, { type: 'success', textStyle });
    }, [navigation, hasNewTv]),
  );

  return ({ text, url }: ContentCta) => {
    hasVisitedShop.current = true;
    navigation.navigate(ScreenNames.WEB_VIEW_MODAL, {
      title: text || texts.getOrvoEntertainment,
      url,
      testID: `${testIDPrefix}-webview`,
      shouldMonitorZELTPurchase: true,
      hasPurchasedZELTRef,
    } satisfies WebPageParams);
  };
}
