import { App } from 'app/App';
import { loadSharedScriptsFirst } from 'app/bundles/loadSharedScriptsFirst';
import { letMouseSwipe } from 'design/motion/letMouseSwipe';
import { initialiseUrbanAirship } from 'engagement/push/initialiseUrbanAirship';
import { registerRootComponent } from 'expo';
import * as SplashScreen from 'expo-splash-screen';
import { crashReports } from 'platform/crashReports';
import { AppRegistry, LogBox } from 'react-native';

crashReports.start();
LogBox.ignoreLogs([
  "[react-native-gesture-handler] Seems like you're using an old API",
  'Missing environment variable',
]);
SplashScreen.preventAutoHideAsync();
loadSharedScriptsFirst();
letMouseSwipe();
initialiseUrbanAirship();

// The phones' own projects ask for the app by this name, Expo's by its standard one.
AppRegistry.registerComponent('VeDezoZaz', () => App);
registerRootComponent(App);
