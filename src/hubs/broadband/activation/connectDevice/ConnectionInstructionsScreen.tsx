import { SectionButton } from 'content/buttons';
import { CmsModal } from 'content/frames';
import { PodImage } from 'content/media';
import { Pod, PodSection, PodText, SectionText } from 'content/pod';
import type { ButtonType } from 'design/buttons';
import { themed, useThemedStyles } from 'design/theme';
import { sections } from 'helpers/analyticsKeys';
import { ScreenNames, ScreenRegistry } from 'helpers/screens';
import { useState } from 'react';
import { useCorvNavigation } from '../../network/opening';
import { ShareWifiModal } from '../../settings/credentials/share/ShareWifiModal';

/** `variant` is the key of the content pod about one kind of device. */
type Props = { route: { params?: { variant?: string } } };

const entry = ScreenRegistry.CORV_CONNECTION_INSTRUCTIONS;

/** Lists the ways to connect one kind of device, starting with the easiest. */
export function ConnectionInstructionsScreen({ route }: Props) {
  const { variant = '.tvOrConsoles' } = route.params ?? {};
  const styles = useThemedStyles(createStyles);
  const { navigate } = useCorvNavigation();
  const [isSharing, setIsSharing] = useState(false);
  const hasWps = variant !== '.computerOrLaptop';
  const hasEthernet = variant !== '.homeDevices';

  /** Renders one way to connect. The easiest way gets the primary button and an explanation. */
  const way = (name: string, type: ButtonType, onPress: () => void) => (
    <PodSection sectionKey={`${entry.name}${variant}.${name}`} style={styles.way}>
      <SectionText component="heading" type="body1" center />
      <SectionButton ctaKey=".cta" type={type} onPress={onPress} testID={`${name}.cta`} />
      {type === 'primary' && <SectionText component="sub_heading" type="body1" center />}
    </PodSection>
  );

  return (
    <CmsModal cmsKey={entry}>
      <Pod podKey={variant} analyticsName={sections.connectionInstructions} style={styles.page}>
        <PodImage mediaIndex={0} resizeMode="contain" style={styles.picture} />
        <PodText component="heading" type="body1" bold center />
        {hasWps && way('wps', 'primary', () => navigate(ScreenNames.CORV_WPS_CONNECT_SCREEN))}
        {way('wifi', hasWps ? 'secondary' : 'primary', () => setIsSharing(true))}
        {hasEthernet &&
          way('ethernet', 'secondary', () => navigate(ScreenNames.CORV_ETHERNET_CONNECTION_SCREEN))}
      </Pod>
      <ShareWifiModal displayModal={isSharing} setDisplayModal={setIsSharing} />
    </CmsModal>
  );
}

const createStyles = themed(({ spacing }) => ({
  page: { flexGrow: 1, gap: spacing.l, padding: spacing.m },
  picture: { height: 120 },
  way: { flexGrow: 1, gap: spacing.xs },
}));
