import { NavigationContainer } from '@react-navigation/native';
import { configureStore } from '@reduxjs/toolkit';
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { Pressable, Text } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

const store = configureStore({ reducer: (state = null) => state });
const queryClient = new QueryClient();

/** One screen with the libraries that the app starts with: the measure of what a start can cost. */
export const App = () => (
  <Provider store={store}>
    <SafeAreaProvider>
      <QueryClientProvider client={queryClient}>
        <NavigationContainer>
          <Pressable role="button" testID="bare-button">
            <Text>Continue</Text>
          </Pressable>
        </NavigationContainer>
      </QueryClientProvider>
    </SafeAreaProvider>
  </Provider>
);
