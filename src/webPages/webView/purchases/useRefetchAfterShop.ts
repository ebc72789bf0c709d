import { NavigationContext } from '@react-navigation/native';
import { useRefetchProducts } from 'core/portfolio/useRefetchProducts';
import { rememberSignIn } from 'core/session/signInNumber';
import { use, useEffect, useEffectEvent, useRef } from 'react';
import { isShopPage } from './isShopPage';

const LONGEST_ORDER = 10_000;

/**
 * Refetches the customer's products when they leave the shop. The confirmation page is not a
 * reliable sign, because it may fail to load although the order was placed. Returns a function to
 * call with the address of each page.
 */
export function useRefetchAfterShop() {
  const navigation = use(NavigationContext);
  const refetchProducts = useRefetchProducts();
  const isInShop = useRef(false);
  const isSameSignIn = useRef<() => boolean>(undefined);

  function enter() {
    if (isInShop.current) isSameSignIn.current = rememberSignIn();
  }

  function leave() {
    // A sign-out also closes the page, but then there is nothing to refetch.
    const isStillSignedIn = isSameSignIn.current;
    isSameSignIn.current = undefined;
    if (!isStillSignedIn?.()) return;
    refetchProducts();
    // The shop may still be placing an order whose page was closed early.
    setTimeout(() => isStillSignedIn() && refetchProducts(), LONGEST_ORDER);
  }

  const handleFocus = useEffectEvent(enter);
  const handleBlur = useEffectEvent(leave);
  useEffect(() => {
    // Leaving the tab counts as leaving the shop, although the tab keeps its page open.
    const unsubscribers = [
      navigation?.addListener('focus', () => handleFocus()),
      navigation?.addListener('blur', () => handleBlur()),
    ];
    return () => {
      for (const unsubscribe of unsubscribers) unsubscribe?.();
      handleBlur();
    };
  }, [navigation]);

  return function followShopVisit(address: string) {
    isInShop.current = isShopPage(address);
    if (isInShop.current) enter();
    else leave();
  };
}
