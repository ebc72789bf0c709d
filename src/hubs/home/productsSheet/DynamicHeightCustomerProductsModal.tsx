import { PodButton } from 'content/buttons';
import { CmsPageVariant } from 'content/page';
import { Pod, usePodContext } from 'content/pod';
import { useContentStackPageVariant } from 'content/queries';
import { DynamicHeightModal } from 'design/sheets';
import { themed, useThemedStyles } from 'design/theme';
import { sections } from 'helpers/analyticsKeys';
import { isEmpty, isNotEmpty } from 'helpers/values';
import { View } from 'react-native';
import { CmsProductSettingsTile } from './CmsProductSettingsTile';
import { getOnPressed, type NavigateInSheet } from './getOnPressed';

type Props = { route: { params?: { pod?: string; pageVariant?: string } } };

/** A sheet that lists the buttons of one pod. */
export function DynamicHeightCustomerProductsModal({ route }: Props) {
  const { pod = '', pageVariant = '' } = route.params ?? {};
  const styles = useThemedStyles(createStyles);
  const page = useContentStackPageVariant(pageVariant).data?.page?.[0];

  return (
    <DynamicHeightModal
      title={page?.page_title}
      trackedScreen={pageVariant}
      isFirstScreen
      testID={`dynamic-height-${pageVariant}-test`}
    >
      {({ navigateWithAnimation }) => (
        <CmsPageVariant cmsPageKey={pageVariant}>
          <Pod podKey={pod} analyticsName={sections.yourProductsModal} style={styles.pod}>
            <Choices navigate={navigateWithAnimation} />
          </Pod>
        </CmsPageVariant>
      )}
    </DynamicHeightModal>
  );
}

const buttonTypes = ['secondary', 'plain'] as const;

/** Shows buttons with a picture as tiles, and the others below them as plain buttons. */
function Choices({ navigate }: { navigate: NavigateInSheet }) {
  const styles = useThemedStyles(createStyles);
  const ctas = usePodContext().helpers.getCtas();
  const tiles = ctas.filter(({ media }) => isNotEmpty(media));
  const buttons = ctas.filter(({ media }) => isEmpty(media));

  return (
    <>
      <View style={styles.tiles}>
        {tiles.map((cta) => (
          <CmsProductSettingsTile
            key={cta.key}
            cta={cta}
            onPress={getOnPressed(navigate, cta)}
            marginVertical="s"
            paddingVertical="m"
          />
        ))}
      </View>
      {buttons.map((cta, index) => (
        <PodButton
          key={cta.key}
          ctaKey={cta.key}
          type={buttonTypes[index]}
          analyticsElement={cta.key}
          onPress={getOnPressed(navigate, cta)}
        />
      ))}
    </>
  );
}

const createStyles = themed(({ spacing }) => ({
  pod: { width: '100%', paddingHorizontal: spacing.m, paddingBottom: spacing.m },
  tiles: { margin: spacing.s },
}));
