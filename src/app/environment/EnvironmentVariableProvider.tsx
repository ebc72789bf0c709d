import { KovaEnvironmentVariables } from 'config/settings';
import { type Environment, EnvironmentContext } from 'config/useEnvironmentContext';
import { LoadingSpinner } from 'design/spinners/LoadingSpinner';
import { type PropsWithChildren, useEffect, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';

const REMOUNT_TIME = 500;

/**
 * Unmounts the app for a moment after a build setting is overridden, so that every component reads
 * the new value.
 */
export function EnvironmentVariableProvider({ children }: PropsWithChildren) {
  const [isLoading, setIsLoading] = useState(false);

  useEffect(() => {
    if (!isLoading) return;
    const timer = setTimeout(() => setIsLoading(false), REMOUNT_TIME);
    return () => clearTimeout(timer);
  }, [isLoading]);

  const environment = useMemo<Environment>(
    () => ({
      isLoading,
      Update(overrides) {
        setIsLoading(true);
        for (const { key, value } of overrides) {
          KovaEnvironmentVariables.UpdateEnvironmentVariable(key, value);
        }
      },
    }),
    [isLoading],
  );

  return (
    <EnvironmentContext value={environment}>
      {isLoading ? (
        // Not a safe area view, because the safe area provider is one of the children, which are
        // not rendered yet.
        <View style={styles.centre}>
          <LoadingSpinner animating />
        </View>
      ) : (
        children
      )}
    </EnvironmentContext>
  );
}

const styles = StyleSheet.create({
  centre: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
