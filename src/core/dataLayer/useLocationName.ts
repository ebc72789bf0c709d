import { NavigationRouteContext } from '@react-navigation/native';
import { useContext } from 'react';

/** The route name of the screen around, or the fallback outside any screen. */
export const useLocationName = (fallback: string) =>
  useContext(NavigationRouteContext)?.name || fallback;
