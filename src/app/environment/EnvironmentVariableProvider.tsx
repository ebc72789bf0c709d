import { KovaEnvironmentVariables } from 'config/settings';
import { type Environment, EnvironmentContext } from 'config/useEnvironmentContext';
import { LoadingSpinner } from 'design/spinners/LoadingSpinner';
import { type PropsWithChildren, useEffect, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';

const REMOUNT_TIME = 500;

/** Takes the app away for a moment after an override, so that all of it reads the new settings. */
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
        // A plain view: the safe area is measured further inside.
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
