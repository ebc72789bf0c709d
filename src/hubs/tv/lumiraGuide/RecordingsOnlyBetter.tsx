import { gettingToKnowLumiraModal as texts } from 'config/copy/tv';
import { PodButton } from 'content/buttons';
import { usePodContext } from 'content/pod';
import { themed, useThemedStyles } from 'design/theme';
import { type BlockProps, guideKey } from './guideKey';
import { TitleDescriptionImage } from './TitleDescriptionImage';
import { useNestedWebview } from './useNestedWebview';

const ctaKey = guideKey('recordingsOnlyBetter.activeCTA');

export function RecordingsOnlyBetter({ variant }: BlockProps) {
  const styles = useThemedStyles(createStyles);
  const navigateToWebview = useNestedWebview();
  const url = usePodContext().helpers.getCtaByIndex(0)?.url ?? '';

  return (
    <>
      <TitleDescriptionImage />
      {variant === 'active' && (
        <PodButton
          ctaKey={ctaKey}
          onPress={() => navigateToWebview(url, texts.playlistsWebviewTitle, ctaKey)}
          containerStyle={styles.button}
        />
      )}
    </>
  );
}

const createStyles = themed(({ spacing }) => ({
  button: { marginTop: spacing.m, marginHorizontal: spacing.xl },
}));
