import { type Route, RouteStack } from 'design/navigation';
import { slideFromRight } from 'design/navigation/slideFromRight';
import { ScreenNames } from 'helpers/screens';
import { INVITATION, LINKING_PAGE } from './linkingSuccess';
import { PartyIdAccountLinkingContentModal } from './PartyIdAccountLinkingContentModal';
import { PartyIdAccountLinkingSuccessModal } from './PartyIdAccountLinkingSuccessModal';
import { PartyIdAccountLinkingWebViewModal } from './PartyIdAccountLinkingWebViewModal';

const routes: readonly Route[] = [
  {
    name: ScreenNames.PARTY_ID_ACCOUNT_LINKING_SETUP_MODAL,
    component: PartyIdAccountLinkingContentModal,
    initialParams: { pod: INVITATION, pageVariant: LINKING_PAGE, isFirstScreen: 'true' },
  },
  {
    name: ScreenNames.PARTY_ID_ACCOUNT_LINKING_WEBVIEW_MODAL,
    component: PartyIdAccountLinkingWebViewModal,
  },
  {
    name: ScreenNames.PARTY_ID_ACCOUNT_LINKING_SUCCESS_MODAL,
    component: PartyIdAccountLinkingSuccessModal,
  },
];

/** The steps of account linking: the invitation, the web page and the success message. */
export const PartyIdAccountLinkingNavigator = () => (
  <RouteStack routes={routes} screenOptions={slideFromRight} />
);
