import { type Destination, isHandedOver } from './policy/decideLoad';

type Facts = {
  cookiesReady: boolean;
  isConnected: boolean;
  firstDestination?: Destination;
  uri: string;
  /** Whether the page at `uri` is open already. */
  isOpen: boolean;
};

/** What a web view shows. The first rule that holds wins. */
export function decideView({ cookiesReady, isConnected, firstDestination, uri, isOpen }: Facts) {
  if (!cookiesReady || !firstDestination) return 'preparing';
  // The customer may have typed something into it, so it outlasts a lost connection.
  if (isOpen) return 'page';
  if (!isConnected) return 'offline';
  if (firstDestination === 'browser') return 'refused';
  if (isHandedOver(firstDestination)) return 'handedOver';
  return uri ? 'page' : 'preparing';
}
