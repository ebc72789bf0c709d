import { render, screen, waitFor } from '@testing-library/react-native';
import { Image } from 'expo-image';
import { Picture, prefetchPictures } from 'platform/picture';
import { Platform } from 'react-native';
import { Path } from 'react-native-svg';

const translucent = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 20 20">
  <style>.sky { fill: #00f }</style>
  <g opacity=".4"><path class="sky" d="M0 0h20v20H0z"/></g>
</svg>`;

let load: jest.SpyInstance;
function use(version: string, response = new Response(translucent)) {
  jest.spyOn(Platform, 'Version', 'get').mockReturnValue(version);
  load = jest.spyOn(globalThis, 'fetch').mockResolvedValue(response);
}
afterEach(() => jest.restoreAllMocks());

const events = () => ({ onLoad: jest.fn(), onError: jest.fn() });
const appleDraws = () => screen.UNSAFE_queryAllByType(Image).length > 0;

test.each([
  ['17.7', 'https://cdn.test/hub.svg?v=2', false],
  ['18.0', 'https://cdn.test/hub.svg?v=2', true],
  ['17.7', 'https://cdn.test/hub.png', true],
])('on iOS %s, Apple’s renderer draws %s: %s', async (version, uri, isApple) => {
  use(version);
  const { onLoad, onError } = events();
  render(<Picture source={{ uri }} onLoad={onLoad} onError={onError} />);
  expect(appleDraws()).toBe(isApple);
  if (isApple) return;

  await waitFor(() => expect(onLoad).toHaveBeenCalledTimes(1));
  expect(screen.UNSAFE_getByType(Path).props.style).toEqual({ fill: '#00f' });
});

test.each([
  ['is missing', new Response('', { status: 404 })],
  ['is broken', new Response('<svg><g></svg>')],
  ['is empty', new Response('')],
])('reports an SVG document that %s', async (_, response) => {
  use('17.7', response);
  const { onLoad, onError } = events();
  render(
    <Picture source={{ uri: 'https://cdn.test/hub.svg' }} onLoad={onLoad} onError={onError} />,
  );
  await waitFor(() => expect(onError).toHaveBeenCalledTimes(1));
  expect(onLoad).not.toHaveBeenCalled();
});

test('renders a prefetched SVG document without a connection', async () => {
  use('17.7');
  const prefetch = jest.spyOn(Image, 'prefetch').mockResolvedValue(true);
  const hub = 'https://cdn.test/prefetched.svg';
  prefetchPictures([hub, 'https://cdn.test/hub.png']);
  expect(prefetch).toHaveBeenCalledWith(['https://cdn.test/hub.png']);

  load.mockRejectedValue(new TypeError('Network request failed'));
  render(<Picture source={{ uri: hub }} />);
  await waitFor(() => expect(screen.UNSAFE_queryAllByType(Path)).toHaveLength(1));
});
