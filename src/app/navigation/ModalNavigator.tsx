import { loadScreen, type Route, RouteStack, withOptions, withoutOptions } from 'design/navigation';
import { slideFromRight } from 'design/navigation/slideFromRight';
import { ScreenNames } from 'helpers/screens';
import { ForwardToPodFlow } from 'hubs/broadband/navigation/ForwardToPodFlow';
import { onboardingRoute } from 'hubs/broadband/navigation/onboardingRoute';
import { podRoute } from 'hubs/broadband/navigation/podRoute';
import { useState } from 'react';
import { DynamicPackageModal, getSharedScreens, ListInstallableESims } from './dynamicScreens';
import { JoinVIP, VIPTermsAndConditionsModal, VIPWelcomeModal } from './vipScreens';
import { WebViewModal } from './webScreens';

const podIntro = {
  screen: ScreenNames.CORV_POD_INTRO_MODAL,
  params: { pod: '.connect', resetNavigationState: true },
};

// The first modal opens if no screen is given.
const modals: Route[] = [
  { name: ScreenNames.JOIN_VIP, component: JoinVIP },
  onboardingRoute,
  { ...podRoute, initialParams: podIntro },
  {
    name: ScreenNames.CORV_POD_ONBOARDING_NAVIGATOR,
    component: ForwardToPodFlow,
    initialParams: podIntro,
  },
  {
    name: ScreenNames.VIP_TERMS_AND_CONDITIONS,
    component: VIPTermsAndConditionsModal,
    options: { ...slideFromRight, presentation: 'card' },
  },
  {
    name: ScreenNames.GET_TO_KNOW_LUMIRA_MODAL,
    component: loadScreen(
      () => import('hubs/tv/lumiraGuide/GetToKnowLumiraModal'),
      'GetToKnowLumiraModal',
    ),
  },
  {
    name: ScreenNames.NESTED_WEB_VIEW_MODAL,
    component: WebViewModal,
    // Shows a back arrow, because this page opens from another modal.
    initialParams: { isFirstScreen: false },
    options: { presentation: 'card' },
  },
  { name: ScreenNames.DYNAMIC_PACKAGE_MODAL, component: DynamicPackageModal },
  { name: ScreenNames.ESIM_LIST_INSTALLABLE_SCREEN, component: ListInstallableESims },
  {
    name: ScreenNames.BILL_FLUCTUATION_MODAL,
    component: loadScreen(
      () => import('account/bills/firstBill/BillFluctuationModal'),
      'BillFluctuationModal',
    ),
  },
  { name: ScreenNames.VIP_WELCOME_MODAL, component: VIPWelcomeModal },
  {
    name: ScreenNames.MOBILE_SETTINGS_MODAL,
    component: loadScreen(() => import('hubs/mobile/simMenu/MobileSettings'), 'MobileSettings'),
  },
  { name: ScreenNames.WEB_VIEW_MODAL, component: WebViewModal },
];

const getRoutes = () => [
  ...withOptions({ presentation: 'modal' }, modals),
  ...withOptions({ presentation: 'card' }, withoutOptions(getSharedScreens())),
];

/** The navigator for full-height modals. */
export function ModalNavigator() {
  const [routes] = useState(getRoutes);
  return <RouteStack routes={routes} />;
}
