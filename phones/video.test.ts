import { boot } from './device/launchApp';
import { createPhone } from './device/phone';

// A video that may not mix its sound stops other apps, even if it has no sound itself.
test.each([
  ['plays along with', false, 'mixWithOthers'],
  ['with controls stops', true, undefined],
])('a film %s the music of another app', async (_, controls, mode) => {
  const { end } = boot(createPhone());
  const { VideoPlayer } = require('expo-modules-core').requireNativeModule('ExpoVideo');
  const play = jest.spyOn(VideoPlayer.prototype, 'play');
  const { createElement } = require('react');
  const video: typeof import('platform/video') = require('platform/video');
  const {
    render,
  }: typeof import('@testing-library/react-native') = require('@testing-library/react-native/pure');

  const url = 'https://www.orvo.example/film.mp4';
  const film = { url, controls, paused: false, repeat: true, onError() {} };
  const { unmountAsync } = render(createElement(video.VideoPlayer, film));

  const [player] = play.mock.contexts as { audioMixingMode?: string }[];
  expect(player?.audioMixingMode).toBe(mode);
  await unmountAsync();
  end();
});
