import { StackActions, useFocusEffect, useNavigation } from '@react-navigation/native';
import { useQueryClient } from '@tanstack/react-query';
import { tv } from 'config/copy/tv';
import type { ContentCta } from 'core/content';
import { useUserProfileQuery } from 'core/operations/userProfile.generated';
import { theme } from 'design/theme';
import { showToast } from 'design/toast';
import { ScreenNames } from 'helpers/screens';
import { useCallback, useRef } from 'react';
import type { WebPageParams } from 'web/screens/webPageParams';

export const testIDPrefix = 'tv-prospect-native-l2-hardware';

const texts = tv.nativeProspect;

const textStyle = {
  fontFamily: theme.fontFamilies.orvoMedium,
  paddingLeft: theme.spacing.s,
  paddingRight: theme.spacing.xl,
};

/** Gives what opens a button's page. Back from a purchase there, the screen leaves and confirms. */
export function useBuyHardware() {
  const navigation = useNavigation();
  const queryClient = useQueryClient();
  const hasPurchasedZELTRef = useRef(false);

  useFocusEffect(
    useCallback(() => {
      if (!hasPurchasedZELTRef.current) return;
      hasPurchasedZELTRef.current = false;
      // The sales pages beneath have nothing left to sell.
      navigation.dispatch(StackActions.popToTop());
      queryClient.invalidateQueries({ queryKey: useUserProfileQuery.getKey() });
      showToast(texts.purchaseConfirmationToast, { type: 'success', textStyle });
    }, [navigation, queryClient]),
  );

  return ({ text, url }: ContentCta) =>
    navigation.navigate(ScreenNames.WEB_VIEW_MODAL, {
      title: text || texts.getOrvoEntertainment,
      url,
      testID: `${testIDPrefix}-webview`,
      shouldMonitorZELTPurchase: true,
      hasPurchasedZELTRef,
    } satisfies WebPageParams);
}
