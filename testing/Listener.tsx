import { type DataLayer, DataLayerContext } from 'core/dataLayer/useDataLayer';
import { type PropsWithChildren, useContext } from 'react';
import { type Analytics, AnalyticsContext } from 'telemetry/analytics/useAnalytics';

/** Passes everything that the components inside report to the given callbacks. */
export const Listener = ({
  children,
  ...reports
}: PropsWithChildren<Partial<Analytics & DataLayer>>) => (
  <AnalyticsContext value={{ ...useContext(AnalyticsContext), ...reports }}>
    <DataLayerContext value={{ ...useContext(DataLayerContext), ...reports }}>
      {children}
    </DataLayerContext>
  </AnalyticsContext>
);
