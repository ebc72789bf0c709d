import AsyncStorage from '@react-native-async-storage/async-storage';
import { NavigationContainer } from '@react-navigation/native';
import { configureStore } from '@reduxjs/toolkit';
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { Pressable, Text } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import Toast from 'react-native-toast-message';
import { Provider } from 'react-redux';
import { persistReducer, persistStore } from 'redux-persist';
import { PersistGate } from 'redux-persist/integration/react';

const reducer = persistReducer({ key: 'bare', storage: AsyncStorage }, () => ({}));
const store = configureStore({
  reducer,
  middleware: (getDefaultMiddleware) => getDefaultMiddleware({ serializableCheck: false }),
});
const persistor = persistStore(store);
const queryClient = new QueryClient();

/**
 * An empty screen that is wrapped in the same libraries as the app. Its start time is the minimum
 * that the app can reach.
 */
export const App = () => (
  <Provider store={store}>
    <SafeAreaProvider>
      <QueryClientProvider client={queryClient}>
        <PersistGate persistor={persistor}>
          <NavigationContainer>
            <Pressable role="button" testID="bare-button">
              <Text>Continue</Text>
            </Pressable>
          </NavigationContainer>
          <Toast />
        </PersistGate>
      </QueryClientProvider>
    </SafeAreaProvider>
  </Provider>
);
