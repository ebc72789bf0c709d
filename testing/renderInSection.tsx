import { render } from '@testing-library/react-native';
import { AnalyticsSectionProvider } from 'design/press/AnalyticsSectionProvider';
import type { ReactElement } from 'react';
import { Listener } from './Listener';

/** Renders content in an analytics section, and returns the names of all tracked elements. */
export function renderInSection(content: ReactElement) {
  const reported: (string | undefined)[] = [];
  render(
    <Listener trackPress={(_section, element) => reported.push(element)}>
      <AnalyticsSectionProvider section="section">{content}</AnalyticsSectionProvider>
    </Listener>,
  );
  return { reported };
}
