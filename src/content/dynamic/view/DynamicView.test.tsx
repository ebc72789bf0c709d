import { fireEvent, screen, within } from '@testing-library/react-native';
import { Text } from 'design/text';
import { FontScaleContext } from 'design/theme';
import { renderInApp } from 'testing/renderInApp';
import { DynamicView } from './DynamicView';
import { useDynamicViewContext } from './useDynamicViewContext';

const pageOf = (...texts: string[]) => ({
  page: { content: texts.map((text) => ({ label: { text } })) },
});

const Next = () => <Text>{useDynamicViewContext().isLastPage ? 'Done' : 'Next'}</Text>;

test('the content below the pages can read whether the last page is visible', () => {
  const pages = [pageOf('One'), pageOf('Two'), pageOf('Three')];
  renderInApp(<DynamicView pages={pages} bottomContent={<Next />} />);
  const scrollTo = (x: number) =>
    fireEvent.scroll(screen.getByTestId('dynamic-pager'), {
      nativeEvent: { contentOffset: { x } },
    });
  fireEvent(screen.getByTestId('dynamic-pages'), 'layout', {
    nativeEvent: { layout: { width: 300 } },
  });

  scrollTo(460);
  expect(screen.getByText('Done')).toBeOnTheScreen();
  scrollTo(440);
  expect(screen.getByText('Next')).toBeOnTheScreen();
});

test('a single page counts as the last one, has no dots and can be read as one element', () => {
  const pages = [pageOf('Hello', '', 'Come in')];
  renderInApp(<DynamicView pages={pages} innerContent={<Next />} groupContentForAccessibility />);

  expect(screen.getByText('Done')).toBeOnTheScreen();
  expect(screen.queryByTestId('scroll-dots')).toBeNull();
  expect(screen.getByLabelText('Hello. Come in').props.accessibilityHint).toBe('item 1 of 1');
});

test.each([
  [1, false],
  [2, true],
])('at a font scale of %i, the buttons scroll with the page: %s', (fontScale, isInPage) => {
  const readTerms = { action: 'TASK_TERMS_CONDITIONS', taggedTask: 'terms', data: {} } as const;
  renderInApp(
    <FontScaleContext value={fontScale}>
      <DynamicView pages={[pageOf('Hello')]} actions={[readTerms]} />
    </FontScaleContext>,
  );
  expect(screen.getByRole('button')).toBeOnTheScreen();
  const page = within(screen.getByTestId('scroll_view_page_0'));
  expect(page.queryAllByRole('button')).toHaveLength(isInPage ? 1 : 0);
});

test('shows only a spinner if there are no pages', () => {
  renderInApp(<DynamicView pages={[]} bottomContent={<Next />} />);
  expect(screen.getByTestId('loading-spinner')).toBeOnTheScreen();
  expect(screen.queryByText('Next')).toBeNull();
});
