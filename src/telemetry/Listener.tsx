import { type DataLayer, DataLayerContext } from 'core/dataLayer/useDataLayer';
import { type PropsWithChildren, useContext } from 'react';
import { type Analytics, AnalyticsContext } from './analytics/useAnalytics';

/** For tests: hears what the components inside it report. */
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
