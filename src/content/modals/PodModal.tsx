import { CmsModal } from 'content/frames';
import { PodImage } from 'content/media';
import { Pod, type PodHelpers, PodText } from 'content/pod';
import { themed, useTheme, useThemedStyles } from 'design/theme';
import { formatFullPodKeyForAdobeAnalytics, getFullPodKey } from 'helpers/screens';
import { isNotEmpty } from 'helpers/values';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { getBooleanValueOrUndefined, type PodModalParams } from './podModalParams';

type Parts = {
  /** Renders the content below the pod's text. */
  renderContent(pod: PodHelpers): ReactNode;
  /** Renders the buttons at the bottom. */
  renderButtons(pod: PodHelpers): ReactNode;
};

type Props = Parts & {
  params: PodModalParams;
  analyticsSection: string;
  /** The screen's name for analytics. By default, the key of the pod. */
  trackedScreen?: string;
  testID?: string;
};

/** Renders one pod as a modal: images, heading and text, followed by the screen's own content. */
export function PodModal({ params, analyticsSection, trackedScreen, testID, ...parts }: Props) {
  const { pageVariant = '', pod = '', title, isFirstScreen } = params;
  const fullKey = getFullPodKey({ pageVariantKey: pageVariant, podKey: pod });
  const styles = useThemedStyles(createStyles);

  return (
    <CmsModal
      // A link in a modal can open another pod in its place. The key then scrolls to the top, and
      // reports the new screen.
      key={fullKey}
      cmsKey={pageVariant}
      title={title}
      trackedScreen={trackedScreen ?? formatFullPodKeyForAdobeAnalytics(fullKey)}
      isFirstScreen={getBooleanValueOrUndefined(isFirstScreen)}
      testID={testID}
    >
      <Pod podKey={pod} analyticsName={analyticsSection} accessible={false} style={styles.pod}>
        {(helpers) => <Layout pod={helpers} {...parts} />}
      </Pod>
    </CmsModal>
  );
}

function Layout({ pod, renderContent, renderButtons }: Parts & { pod: PodHelpers }) {
  const { textVariants } = useTheme();
  const styles = useThemedStyles(createStyles);
  const heroes = pod.getAllMedia().filter(({ context }) => isNotEmpty(context));

  return (
    <>
      {heroes.map(({ key, asset, asset_blurhash }) => (
        <PodImage
          key={key}
          mediaKey={key}
          caption={asset?.description ?? ''}
          blurHash={asset_blurhash?.blurHash}
          style={styles.hero}
        />
      ))}
      <View style={styles.body}>
        <View>
          <PodText
            component="heading"
            type="display6"
            accessibilityRole="header"
            aria-level={2}
            style={heroes.length > 0 ? styles.underHero : styles.centred}
          />
          {!!pod.getText().body && (
            <PodText component="body" type="markdown" additionalStyles={textVariants.body2} />
          )}
          {renderContent(pod)}
        </View>
        <View>{renderButtons(pod)}</View>
      </View>
    </>
  );
}

const createStyles = themed(({ colors, spacing }) => ({
  pod: { flexGrow: 1, alignItems: 'center', backgroundColor: colors.white },
  hero: { width: '100%' },
  body: {
    flexGrow: 1,
    justifyContent: 'space-between',
    width: '100%',
    marginVertical: spacing.l,
    paddingHorizontal: spacing.m,
  },
  underHero: { paddingHorizontal: spacing.s },
  centred: { textAlign: 'center', paddingHorizontal: spacing.m },
}));
