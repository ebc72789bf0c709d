import { fireEvent, render, screen } from '@testing-library/react-native';
import { VideoWrapper } from './VideoWrapper';

test('shows a tile if a video fails, until there is another URL', () => {
  render(<VideoWrapper url="one.mp4" testID="trailer" />);
  fireEvent(screen.getByTestId('video-player'), 'error');
  expect(screen.getByLabelText('Error loading video').props.testID).toBe(
    'trailer-video-load-error',
  );

  screen.rerender(<VideoWrapper url="two.mp4" testID="trailer" />);
  expect(screen.getByTestId('video-player').props.url).toBe('two.mp4');
});

test('an optional video without a URL counts as missing, not as an error', () => {
  render(<VideoWrapper url="" optional />);
  expect(screen.getByTestId('video-load-missing')).toBeOnTheScreen();
});
