import { PodButton } from 'content/buttons';
import { ProgressCard } from 'content/controls/ProgressCard';
import { RadioList } from 'content/controls/RadioList';
import { PodImage, SectionImage } from 'content/media';
import { PodVideo } from 'content/media/PodVideo';
import { CmsPageVariantContext } from 'content/page';
import { Pod, PodSections, PodText, SectionText, TickList } from 'content/pod';
import type { ContentMedia, ContentPod } from 'core/content';
import { Asset } from 'expo-asset';
import { noop } from 'helpers/values';
import { type PropsWithChildren, useState } from 'react';
import { View } from 'react-native';

const addressOf = (file: number) => Asset.fromModule(file).uri;
const photograph = addressOf(require('../../stand-in/pictures/files/wholeHome.webp'));
const film = addressOf(require('../../stand-in/pictures/files/broadbandFilm.mp4'));
const drawing = `data:image/svg+xml;utf8,${encodeURIComponent(
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 100 75"><path d="M50 4 8 38h10v33h64V38h10z" fill="#6a2bd9"/><circle cx="50" cy="46" r="11" fill="#ffd166"/></svg>',
)}`;

const item = (name: string, url: string, content_type?: string): ContentMedia => ({
  key: `boost.${name}`,
  asset: { url, content_type },
  caption: 'A house full of WiFi',
});
const icon = [item('icon', drawing, 'image/svg+xml')];

const boost: ContentPod = {
  key: 'boost',
  heading: 'Full bars, {{name}}',
  sub_heading: 'WiFi Boost',
  body_text: 'Strong signal in **every room**, or your money back. [How it works]({{cta:cta}})',
  disclaimer: 'For homes with up to six bedrooms.',
  media: [
    item('photograph', photograph),
    item('drawing', drawing, 'image/svg+xml'),
    { ...item('film', film), logo: { url: photograph } },
    item('lost', '/no-such-picture.png'),
    item('lostDrawing', '/no-such-drawing.svg', 'image/svg+xml'),
  ],
  section: [
    {
      key: 'boost.pods',
      heading: 'Up to three pods, delivered free',
      body_text: 'They fit through the letterbox.',
      media: icon,
    },
    {
      key: 'boost.visit',
      heading: 'An engineer’s visit if a corner stays quiet',
      body_text: 'Evenings and weekends too.',
      media: icon,
    },
  ],
  cta: [
    { key: 'cta', text: 'Add WiFi Boost', url: 'https://www.orvo.example/shop', media: icon },
    { key: 'cta#active', text: 'Adding' },
  ],
};

const setUp: ContentPod = {
  key: 'setUp',
  heading: 'Get the best from your WiFi',
  sub_heading: '{{progress}} steps done',
  body_text: 'Next, tell us who uses which device.',
  cta: [{ key: 'cta', text: 'Continue' }],
};

const page = {
  pageVariant: { reference: 'gallery', pods: [boost, setUp] },
  fieldData: { name: 'Amara' },
};
const row = { flexDirection: 'row', alignItems: 'center', gap: 16 } as const;
const small = { width: 80, height: 60 };

const Boost = ({ children }: PropsWithChildren) => (
  <CmsPageVariantContext value={page}>
    <Pod podKey="boost" style={{ gap: 12 }}>
      {children}
    </Pod>
  </CmsPageVariantContext>
);

export const Texts = () => (
  <Boost>
    <PodText
      component="heading"
      type="gradient"
      gradientProps={{ gradientStyle: 'bbPrimaryGradient', textType: 'heading1' }}
    />
    <PodText component="sub_heading" type="heading2" accessibilityRole="header" aria-level={2} />
    <PodText component="body" type="markdown" />
    <PodText component="disclaimer" type="caption" />
  </Boost>
);

export const Sections = () => (
  <Boost>
    <PodSections sectionStyle={row}>
      <SectionImage mediaIndex={0} style={small} />
      <View style={{ flex: 1 }}>
        <SectionText component="heading" type="body2" bold />
        <SectionText component="body" type="body2" />
      </View>
    </PodSections>
  </Boost>
);

export const Ticks = () => (
  <Boost>
    <TickList />
  </Boost>
);

export function Buttons() {
  const [isActive, setIsActive] = useState(false);
  const add = () => {
    setIsActive(true);
    setTimeout(() => setIsActive(false), 2000);
  };
  return (
    <Boost>
      <PodButton ctaKey="cta" component="spinner" isActive={isActive} onPress={add} />
      <PodButton ctaKey="cta" type="secondary" onPress={noop} />
      <PodButton ctaKey="cta" component="productSettingsTile" onPress={noop} />
      <PodButton ctaKey="cta" component="utilityTile" onPress={noop} />
    </Boost>
  );
}

export const Media = () => (
  <Boost>
    <PodImage mediaKey=".photograph" />
    <View style={row}>
      <PodImage mediaKey=".drawing" style={small} />
      <PodImage mediaKey=".drawing" isTitleImage />
    </View>
    <PodVideo mediaKey=".film" style={{ height: 200 }} paused />
  </Boost>
);

export const BrokenAddresses = () => (
  <Boost>
    <View style={row}>
      <PodImage mediaKey=".lost" style={small} />
      <PodImage mediaKey=".lostDrawing" style={small} />
      <PodImage mediaKey=".lostDrawing" isTitleImage />
    </View>
    <PodVideo mediaKey=".lost" style={{ height: 200 }} />
  </Boost>
);

export const Progress = () => (
  <Boost>
    <ProgressCard
      podKey="setUp"
      progress={{ current: 1, maximum: 3 }}
      onPress={noop}
      onClose={noop}
    />
  </Boost>
);

export function Choices() {
  const [pods, setPods] = useState(1);
  const data = [
    { value: 1, title: 'One pod', subtitle: 'For a flat', mediaKey: '.drawing' },
    { value: 3, title: 'Three pods', subtitle: 'For a house', mediaKey: '.photograph' },
  ];
  return (
    <Boost>
      <RadioList
        accessibilityLabel="Pods"
        data={data}
        selectedValue={pods}
        onValueChange={setPods}
      />
    </Boost>
  );
}
