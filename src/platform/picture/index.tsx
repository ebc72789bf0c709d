import { Image, type ImageProps } from 'expo-image';
import { noop } from 'helpers/values';
import { useEffect, useEffectEvent, useState } from 'react';
import { Platform, StyleSheet, View, type ViewStyle } from 'react-native';
import { fetchText, type JsxAST, parse, SvgAst } from 'react-native-svg';
import { inlineStyles } from 'react-native-svg/css';
import { isSvg } from './isSvg';

type Props = Omit<ImageProps, 'source' | 'onLoad' | 'onError'> & {
  source?: string | number | { uri?: string };
  onLoad?: () => void;
  onError?: () => void;
};

/**
 * Before iOS 18, Apple's renderer can crash the app if an SVG document has a translucent group. Draw
 * such documents ourselves until the app requires iOS 18.
 */
const isUnsafe = (address?: string | number) =>
  Platform.OS === 'ios' && Number.parseInt(Platform.Version, 10) < 18 && isSvg(address);

/** Keeps each loaded document, because the app has no HTTP cache on iPhones. */
const documents = new Map<string, Promise<JsxAST | null>>();

function loadDocument(address: string) {
  const loading =
    documents.get(address) ?? fetchText(address).then((text) => parse(text ?? '', inlineStyles));
  documents.set(address, loading);
  loading.catch(() => documents.delete(address));
  return loading;
}

/** Renders a picture or an SVG document. */
export function Picture(props: Props) {
  const { source } = props;
  const address = typeof source === 'object' ? source.uri : source;
  return isUnsafe(address) ? <Drawing {...props} address={`${address}`} /> : <Image {...props} />;
}

type DrawingProps = Props & { address: string };

/** Renders an SVG document without Apple's renderer. */
function Drawing({ address, contentFit, contentPosition, style, testID, ...props }: DrawingProps) {
  const [document, setDocument] = useState<JsxAST | null>(null);
  const finish = useEffectEvent((loaded: JsxAST | null) => {
    setDocument(loaded);
    if (loaded) props.onLoad?.();
    else props.onError?.();
  });
  useEffect(() => {
    let isMounted = true;
    loadDocument(address)
      .catch(() => null)
      .then((loaded) => isMounted && finish(loaded));
    return () => {
      isMounted = false;
    };
  }, [address]);

  // Without a `viewBox`, the drawing would not scale.
  const { width, height, viewBox = `0 0 ${width} ${height}` } = document?.props ?? {};
  const alignment = contentPosition === 'left' ? 'xMinYMid' : 'xMidYMid';
  const scaling = contentFit === 'cover' ? 'slice' : 'meet';
  const fit = {
    viewBox,
    width: '100%',
    height: '100%',
    preserveAspectRatio: `${alignment} ${scaling}`,
    style: StyleSheet.absoluteFill,
  };
  return (
    <View style={[style as ViewStyle, styles.box]} testID={testID}>
      <SvgAst ast={document} override={fit} />
    </View>
  );
}

export function prefetchPictures(addresses: string[]) {
  Image.prefetch(addresses.filter((address) => !isUnsafe(address)));
  for (const address of addresses.filter(isUnsafe)) loadDocument(address).catch(noop);
}

const styles = StyleSheet.create({ box: { overflow: 'hidden' } });
