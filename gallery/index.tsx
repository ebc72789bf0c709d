import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { QueryClientProvider } from '@tanstack/react-query';
import { LoadRemoteConfig } from 'config/remote';
import { createQueryClient } from 'core/gateway/cache/queryClient';
import { setupStore } from 'core/store/setupStore';
import { FontScaleContext, ThemeRoot, theme } from 'design/theme';
import { Suspense } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider as StoreProvider } from 'react-redux';
import { TTIProvider } from 'telemetry/metrics/TTIProvider';
import { navigationTheme } from 'webPages/links/NavigationContainer';
import { Page } from './Page';

const store = setupStore();
const queryClient = createQueryClient();
const { Navigator, Screen } = createStackNavigator();

const cardStyle = { flex: 1, backgroundColor: theme.colors.mainBackground };
const scale = Number(new URLSearchParams(window.location.search).get('scale') ?? 1);

/** Replaces the app, to show its components one by one. */
export const App = () => (
  <ThemeRoot>
    <LoadRemoteConfig Splash={() => null}>
      <FontScaleContext value={scale}>
        <StoreProvider store={store}>
          <QueryClientProvider client={queryClient}>
            <SafeAreaProvider>
              <NavigationContainer theme={navigationTheme} documentTitle={{ enabled: false }}>
                <TTIProvider>
                  <Suspense>
                    <Navigator screenOptions={{ headerShown: false, cardStyle }}>
                      <Screen name="gallery.screen" component={Page} />
                    </Navigator>
                  </Suspense>
                </TTIProvider>
              </NavigationContainer>
            </SafeAreaProvider>
          </QueryClientProvider>
        </StoreProvider>
      </FontScaleContext>
    </LoadRemoteConfig>
  </ThemeRoot>
);
