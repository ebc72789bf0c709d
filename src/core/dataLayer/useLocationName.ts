import { NavigationRouteContext } from '@react-navigation/native';
import { useContext } from 'react';

/** Returns the route name of the current screen, or the fallback outside any screen. */
export const useLocationName = (fallback: string) =>
  useContext(NavigationRouteContext)?.name || fallback;
