import { useAppDispatch } from 'core/store';
import { setTandemPossibleState } from 'core/store/tandemPossibleSlice';
import type { OrvoWebViewProps } from '../OrvoWebViewProps';
import { checkURLForPurchase } from './checkURLForPurchase';

/** Returns a function that checks a page's address for a purchase, if the props enable this. */
export function usePurchaseDetection(props: OrvoWebViewProps) {
  const dispatch = useAppDispatch();

  return function checkWebviewURLForPurchase(address: string) {
    if (!props.monitorMobileDealPurchase && !props.shouldMonitorZELTPurchase) return;
    const purchase = checkURLForPurchase(address);
    if (purchase === 'mobile') dispatch(setTandemPossibleState({ hasPurchasedDeal: true }));
    else if (purchase) props.setHasPurchasedZELTRef?.();
  };
}
