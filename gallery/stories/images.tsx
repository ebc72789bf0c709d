import logo from 'assets/images/orvo-logo.png';
import { Trash } from 'design/icons';
import { CachedImage, GradientImage, Image, Thumbnail } from 'design/images';
import { ScrollDots } from 'design/scrollDots/ScrollDots';
import { palette } from 'design/theme';
import { View } from 'react-native';

const hills = {
  uri: `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 160 100"><rect width="160" height="100" fill="#8ecbff"/><circle cx="120" cy="28" r="14" fill="#ffd166"/><path d="M0 100 50 45l35 30 25-20 50 45z" fill="#2a9d8f"/></svg>`,
  )}`,
};
const blurHash = 'LEHV6nWB2yk8pyo0adR*.7kCMdnj';
const broken = { uri: '/no-such-picture.png' };
const row = { flexDirection: 'row', flexWrap: 'wrap', gap: 16, alignItems: 'center' } as const;

export const Cached = () => (
  <View style={{ gap: 16 }}>
    <CachedImage
      source={hills}
      aspectRatio={1.6}
      blurHash={blurHash}
      caption="Hills under the sun"
    />
    <CachedImage
      source={hills}
      style={{ height: 100, borderRadius: 16 }}
      applyBorderRadiusStyle
      caption="Hills with round corners"
    />
    <View style={row}>
      <CachedImage source={hills} style={{ width: 72, height: 72 }} rounded caption="A portrait" />
      <CachedImage source={logo} style={{ width: 98 }} aspectRatio={1.63} resizeMode="contain" />
      <CachedImage source={broken} style={{ width: 72, height: 72 }} rounded blurHash={blurHash} />
      <CachedImage style={{ width: 72, height: 72, backgroundColor: palette.grey5 }} />
    </View>
  </View>
);

export const ContentAssets = () => (
  <View style={{ height: 120 }}>
    <Image
      asset={{ source: hills, contentType: 'image/svg+xml' }}
      imageStyle={{ height: 120 }}
      caption="A drawing"
    />
  </View>
);

export const Thumbnails = () => (
  <View style={row}>
    <Thumbnail media={{ source: hills, altText: 'Hills' }} />
    <Thumbnail media={{ source: broken, altText: 'Lost' }} />
    <Thumbnail icon={Trash} iconSize={32} />
  </View>
);

export const Gradients = () => (
  <View style={row}>
    <GradientImage
      image={logo}
      gradientStyle="bbPrimaryGradient"
      imageStyles={{ width: 96 }}
      testID="tinted"
    />
  </View>
);

export const Dots = () => <ScrollDots count={4} currentIndex={1} />;
