import { App } from 'app/App';
import { loadSharedScriptsFirst } from 'app/bundles/loadSharedScriptsFirst';
import { enableMouseDrag } from 'design/motion/enableMouseDrag';
import { initialiseUrbanAirship } from 'engagement/push/initialiseUrbanAirship';
import { registerRootComponent } from 'expo';
import * as SplashScreen from 'expo-splash-screen';
import { crashReports } from 'platform/crashReports';
import { linkService } from 'platform/linkService';
import { AppRegistry, LogBox } from 'react-native';

crashReports.start();
linkService.start();
LogBox.ignoreLogs([
  "[react-native-gesture-handler] Seems like you're using an old API",
  'Missing environment variable',
]);
SplashScreen.preventAutoHideAsync();
loadSharedScriptsFirst();
enableMouseDrag();
initialiseUrbanAirship();

// Older native projects start the app by the name "VeDezoZaz". Those that Expo generates use the
// default name, which `registerRootComponent` registers.
AppRegistry.registerComponent('VeDezoZaz', () => App);
registerRootComponent(App);
