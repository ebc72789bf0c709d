import AsyncStorage from '@react-native-async-storage/async-storage';
import type { KeyValueStorage } from './port';

export const storage: KeyValueStorage = AsyncStorage;
