import { type Route, RouteStack } from 'design/navigation';
import { ScreenNames } from 'helpers/screens';
import { VIPSuccessScreen } from '../join/VIPSuccessScreen';

const routes: Route[] = [{ name: ScreenNames.VIP_SUCCESS, component: VIPSuccessScreen }];

export const VipSuccessNavigator = () => <RouteStack routes={routes} />;
