import { type Destination, isHandedOver } from './policy/decideLoad';

type Facts = {
  cookiesReady: boolean;
  isConnected: boolean;
  firstDestination?: Destination;
  uri: string;
};

/** What a web view shows. The first rule that holds wins. */
export function decideView({ cookiesReady, isConnected, firstDestination, uri }: Facts) {
  if (!cookiesReady || !firstDestination) return 'preparing';
  if (!isConnected) return 'offline';
  if (firstDestination === 'browser') return 'refused';
  if (isHandedOver(firstDestination)) return 'handedOver';
  return uri ? 'page' : 'preparing';
}
