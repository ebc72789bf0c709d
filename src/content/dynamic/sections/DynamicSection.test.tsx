import { act, screen } from '@testing-library/react-native';
import { ScreenNames } from 'helpers/screens';
import { renderInApp } from 'testing/renderInApp';
import { DynamicSection } from './DynamicSection';
import type { LabelBlock } from './section';

const _metadata = { uid: 'it' };

test('renders the four blocks of a section in a fixed order', () => {
  const section = {
    media: { video: [{ video: { asset: { url: 'old.mp4' } } }] },
    media_new: { image: [{ image: { url: 'new.png', uid: 'new' } }] },
    label: { text: 'Hello', texture: [{ orvo_id: 'zelt_primary_gradient' }], _metadata },
    divider: { colour: 'FF0000', _metadata },
  };
  renderInApp(<DynamicSection section={section} />);

  const names = ['it-dynamic-divider', 'it-gradient-text', 'new-image', 'video'];
  const rendered = screen.getAllByTestId(new RegExp(`^(${names.join('|')})$`));
  expect(rendered.map(({ props }) => props.testID)).toEqual(names);
  expect(rendered[0]).toHaveStyle({ borderColor: '#FF0000' });
});

test.each<[LabelBlock, object, object]>([
  [
    { font_style: 'poster', alignment: 'middle', texture: [{ orvo_id: 'gold' }] },
    { fontSize: 20, color: '#4D4D4D', textAlign: 'left' },
    { alignItems: 'flex-start', marginHorizontal: 24 },
  ],
  [
    {
      font_style: 'display_2',
      alignment: 'centre',
      texture: [{ orvo_id: 'critical_texture' }],
      requires_full_width: true,
    },
    { fontSize: 32, color: '#C1481B', textAlign: 'center' },
    { alignItems: 'center', marginHorizontal: 0 },
  ],
])('renders the label %j', (look, text, block) => {
  renderInApp(<DynamicSection section={{ label: { ...look, text: 'Hello' } }} />);
  expect(screen.getByText('Hello')).toHaveStyle(text);
  expect(screen.getByTestId('dynamic-view')).toHaveStyle(block);
});

test('an image with a size of 0 gets the default aspect ratio', () => {
  const blurhash = { imageDimensions: { width: 0, height: 0 } };
  const image = [{ image: { url: 'a.png', uid: 'a' }, blurhash }];
  renderInApp(<DynamicSection section={{ media_new: { image } }} />);
  expect(screen.getByTestId('a-image')).toHaveStyle({ aspectRatio: 1.6 });
});

test('a video starts paused with controls, and its player is unmounted while another screen covers it', () => {
  const name = ScreenNames.DYNAMIC_TEXTVIEW;
  const { navigation } = renderInApp(
    <DynamicSection section={{ media_new: { video: [{ video: { url: 'a.mp4' } }] } }} />,
    { routes: [{ name }] },
  );
  const findPlayer = () => screen.queryByTestId('video-player', { includeHiddenElements: true });
  expect(findPlayer()?.props).toMatchObject({ paused: true, controls: true, repeat: false });

  act(() => navigation.navigate(name));
  expect(findPlayer()).toBeNull();
  act(() => navigation.goBack());
  expect(findPlayer()).not.toBeNull();
});
