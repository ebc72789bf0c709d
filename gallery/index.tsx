import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { setupStore } from 'core/store/setupStore';
import { FontScaleContext, ThemeRoot } from 'design/theme';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider as StoreProvider } from 'react-redux';
import { Page } from './Page';

const store = setupStore();
const { Navigator, Screen } = createStackNavigator();

const address = new URLSearchParams(window.location.search);
const scale = Number(address.get('scale') ?? 1);

/** Takes the app's place, so that its components can be seen and pressed one by one. */
export const App = () => (
  <ThemeRoot>
    <FontScaleContext value={scale}>
      <StoreProvider store={store}>
        <SafeAreaProvider>
          <NavigationContainer documentTitle={{ enabled: false }}>
            <Navigator screenOptions={{ headerShown: false }}>
              <Screen name="gallery.screen">
                {() => <Page group={address.get('group')} story={address.get('story')} />}
              </Screen>
            </Navigator>
          </NavigationContainer>
        </SafeAreaProvider>
      </StoreProvider>
    </FontScaleContext>
  </ThemeRoot>
);
