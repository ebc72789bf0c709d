import { NavigationContext } from '@react-navigation/native';
import { useRefetchProducts } from 'core/portfolio/useRefetchProducts';
import { rememberSignIn } from 'core/session/signInNumber';
import { use, useEffect, useEffectEvent, useRef } from 'react';
import { isShopPage } from './isShopPage';

/**
 * Refetches the customer's products when they leave the shop. The page that confirms an order is
 * no sign to rely on: it may never load, although the order has been placed. Returns what follows
 * the customer from page to page.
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
    // A sign-out closes the page too.
    const mayHaveBought = isSameSignIn.current?.();
    isSameSignIn.current = undefined;
    if (mayHaveBought) refetchProducts();
  }

  const comeBack = useEffectEvent(enter);
  const goAway = useEffectEvent(leave);
  useEffect(() => {
    // A tab keeps its page while another one is in front.
    const stopListening = [
      navigation?.addListener('focus', () => comeBack()),
      navigation?.addListener('blur', () => goAway()),
    ];
    return () => {
      for (const stop of stopListening) stop?.();
      goAway();
    };
  }, [navigation]);

  return function followShopVisit(address: string) {
    isInShop.current = isShopPage(address);
    if (isInShop.current) enter();
    else leave();
  };
}
