import { type HubProps, loadScreen, RouteStack, withoutOptions } from 'design/navigation';
import { ScreenNames } from 'helpers/screens';
import { LoadProfiler } from 'telemetry/metrics/LoadProfiler';

const WebViewScreen = loadScreen(() => import('web/screens/WebViewScreen'), 'WebViewScreen');

export const TVNavigator = ({ sharedScreens }: HubProps) => (
  <LoadProfiler>
    <RouteStack
      routes={[
        { name: ScreenNames.TV_SCREEN, options: { title: 'TV' } },
        { name: ScreenNames.WEB_VIEW_SCREEN, component: WebViewScreen },
        { name: ScreenNames.TV_PRODUCT_DESCRIPTION_SCREEN },
        ...withoutOptions(sharedScreens),
      ]}
    />
  </LoadProfiler>
);
