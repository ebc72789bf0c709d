import { NavigationContext } from '@react-navigation/native';
import { useQueryClient } from '@tanstack/react-query';
import { expireCustomerData } from 'core/loading/expireCustomerData';
import { use, useEffect, useEffectEvent, useRef } from 'react';
import { followBooking, isBookedLater, isIn } from './followBooking';

/** Customers can only read these pages: the start page of the help, and its articles. */
const articles = /^(\/ie)?\/help(\/articles\/.*)?$/;

/**
 * Refetches everything about the customer when they leave the operator's site, where they may have
 * paid, bought or changed anything. Returns a function to call with the address of each page.
 */
export function useRefetchAfterVisit() {
  const navigation = use(NavigationContext);
  const queryClient = useQueryClient();
  const openPage = useRef<string>(undefined);
  /** The pages that the customer has seen since they came to the site. Empty once they have left. */
  const visited = useRef<string[]>([]);

  const enter = () => openPage.current && visited.current.push(openPage.current);

  function leave() {
    const pages = visited.current;
    visited.current = [];
    if (pages.every((page) => isIn(articles, page))) return;
    expireCustomerData(queryClient);
    // The confirmation page is not a reliable sign of an order, because it may fail to load.
    if (pages.some(isBookedLater)) followBooking(queryClient);
  }

  const handleFocus = useEffectEvent(enter);
  const handleBlur = useEffectEvent(leave);
  useEffect(() => {
    // Leaving the tab counts as leaving the site, although the tab keeps its page open.
    const unsubscribers = [
      navigation?.addListener('focus', () => handleFocus()),
      navigation?.addListener('blur', () => handleBlur()),
    ];
    return () => {
      for (const unsubscribe of unsubscribers) unsubscribe?.();
      handleBlur();
    };
  }, [navigation]);

  return function followVisit(address: string) {
    // A shop inside a tab may send its customers on to another page of the same view.
    if (isBookedLater(openPage.current) && !isBookedLater(address)) leave();
    openPage.current = address;
    enter();
  };
}
