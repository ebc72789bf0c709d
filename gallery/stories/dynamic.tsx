import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { getActionsFromArticle } from 'content/dynamic/actions/buildActions';
import type { Journey } from 'content/dynamic/dynamicContent';
import { KOVAV2JourneyTile } from 'content/dynamic/journeyTile/KOVAV2JourneyTile';
import { DynamicSection } from 'content/dynamic/sections/DynamicSection';
import type { ContentSection, LabelBlock } from 'content/dynamic/sections/section';
import { DynamicView } from 'content/dynamic/view/DynamicView';
import { Hero } from 'content/hero';
import { VideoWrapper } from 'design/video';
import { Asset } from 'expo-asset';
import { type PropsWithChildren, useState } from 'react';
import { View } from 'react-native';
import help from '../../stand-in/pictures/files/help.webp';
import mountains from '../../stand-in/pictures/files/mountains.webp';
import mountainsFilm from '../../stand-in/pictures/files/mountainsFilm.mp4';

const fileOf = (file: number) => ({ url: Asset.fromModule(file).uri });
const photo = fileOf(mountains);
const film = fileOf(mountainsFilm);
const broken = { url: '/no-such-file' };

const label = (text: string, look?: LabelBlock): ContentSection => ({ label: { text, ...look } });
const textured = (orvo_id: string) => label(orvo_id, { texture: [{ orvo_id }] });
const pictureOf = (image: { url: string }): ContentSection => ({
  media_new: { image: [{ image, caption: 'Mountains at sunset' }], requires_full_width: true },
});

const trailer = [
  pictureOf(photo),
  label('Above the **Treeline**', {
    font_style: 'heading_1',
    alignment: 'center',
    texture: [{ orvo_id: 'orvo_primary_gradient' }],
  }),
];

const Sections = ({ of }: { of: ContentSection[] }) => (
  <View style={{ marginHorizontal: -24 }}>
    {of.map((section) => (
      <DynamicSection key={JSON.stringify(section)} section={section} />
    ))}
  </View>
);

/** Makes every request to the content service return this journey. */
function Answered({ by, children }: PropsWithChildren<{ by?: Journey }>) {
  const [client] = useState(
    () => new QueryClient({ defaultOptions: { queries: { initialData: by, enabled: false } } }),
  );
  return <QueryClientProvider client={client}>{children}</QueryClientProvider>;
}

export const FontStyles = () => (
  <Sections
    of={[
      ...['display_1', 'display_2', 'heading_1', 'heading_2'],
      ...['body_1', 'body_2', 'body_3', 'caption'],
    ].map((font_style) => label(font_style, { font_style }))}
  />
);

export const Alignments = () => (
  <Sections
    of={['left', 'centre', 'right', 'justify'].map((alignment) =>
      label(`**${alignment}:** two sisters, their father’s map and a summer to finish his walk.`, {
        alignment,
        font_style: 'body_2',
      }),
    )}
  />
);

export const Colours = () => (
  <>
    <Sections of={['grey_text', 'critical_texture', 'vorlet_primary'].map(textured)} />
    <View style={{ backgroundColor: '#091153', paddingHorizontal: 24 }}>
      <Sections of={[textured('white')]} />
    </View>
  </>
);

export const Gradients = () => (
  <Sections
    of={[
      ...['orvo', 'zelt', 'tv', 'broadband', 'mobile'].map((name) => `${name}_primary_gradient`),
      ...['broadband_primary', 'mobile_primary'],
    ].map(textured)}
  />
);

export const Media = () => (
  <Sections
    of={[
      pictureOf(photo),
      { divider: { colour: '000FF5' }, ...label('A divider, a label and a video') },
      { media_new: { video: [{ video: film, thumbnail: [{ image: photo }] }] } },
      label('The older form'),
      { media: { video: [{ video: { asset: film }, thumbnail: { asset: photo } }] } },
    ]}
  />
);

export const BrokenAddresses = () => (
  <>
    <Sections of={[pictureOf(broken), { media_new: { video: [{ video: broken }] } }]} />
    <VideoWrapper optional />
  </>
);

export function Pages() {
  const pages = [trailer, [label('Then turn the page.')]].map((content) => ({ page: { content } }));
  const footer = [{ tagged_task: { task: [{ tag: 'orvo.ux.user.hubs.entry.paragraph' }] } }];
  return (
    <Answered>
      <View style={{ height: 460 }}>
        <DynamicView pages={pages} actions={getActionsFromArticle({ footer })} />
      </View>
    </Answered>
  );
}

export function Heroes() {
  const action = { open: [{ url_external: { url: 'https://www.orvo.example/' } }] };
  const header = { content: trailer, content_header_button_action: [{ action }] };
  return (
    <>
      <Hero screen="gallery" heroData={[header]} />
      <Hero screen="gallery" heroData={[{ content: trailer }]} showGradientSeparator />
    </>
  );
}

export const JourneyTile = () => (
  <Answered
    by={{ new_tile: { title: 'Need a hand?', body: 'Find a quick fix.', image: fileOf(help) } }}
  >
    <KOVAV2JourneyTile
      journeyID="help"
      heading="Help & support"
      gradient="tvPrimaryGradient"
      titleColour="tvPrimary"
    />
  </Answered>
);
