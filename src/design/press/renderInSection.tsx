import { render } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { Listener } from 'telemetry/Listener';
import { AnalyticsSectionProvider } from './AnalyticsSectionProvider';

/** For tests: draws something as part of a screen, and keeps the elements that it reports. */
export function renderInSection(content: ReactElement) {
  const reported: (string | undefined)[] = [];
  render(
    <Listener trackPress={(_section, element) => reported.push(element)}>
      <AnalyticsSectionProvider section="section">{content}</AnalyticsSectionProvider>
    </Listener>,
  );
  return { reported };
}
