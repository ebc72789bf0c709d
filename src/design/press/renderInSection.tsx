import { render } from '@testing-library/react-native';
import { type PropsWithChildren, type ReactElement, useContext } from 'react';
import { type Analytics, AnalyticsContext } from 'telemetry/analytics/useAnalytics';
import { AnalyticsSectionProvider } from './AnalyticsSectionProvider';

const Section = ({ children, ...tracking }: PropsWithChildren<Pick<Analytics, 'trackPress'>>) => (
  <AnalyticsContext value={{ ...useContext(AnalyticsContext), ...tracking }}>
    <AnalyticsSectionProvider section="section">{children}</AnalyticsSectionProvider>
  </AnalyticsContext>
);

/** For tests: draws something as part of a screen, and keeps the elements that it reports. */
export function renderInSection(content: ReactElement) {
  const reported: (string | undefined)[] = [];
  render(<Section trackPress={(_section, element) => reported.push(element)}>{content}</Section>);
  return { reported };
}
