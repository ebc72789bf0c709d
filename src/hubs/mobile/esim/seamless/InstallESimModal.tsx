import { useRoute } from '@react-navigation/native';
import { CmsModal } from 'content/frames';
import { spacingScale } from 'design/theme';
import { ScreenRegistry } from 'helpers/screens';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { type SimPosition, withSimPosition } from '../../shared/simPosition';
import type { PlanScreenProps } from '../flow/eSimParams';
import { type ESimPlan, useESimPlan } from '../flow/eSimPlans';
import { getESimModalTitle } from '../flow/getESimModalTitle';

export const SeamlessEsimScreenNames = {
  QR_CODE_ACTIVATION_SCREEN: 'QR_CODE_ACTIVATION_SCREEN',
  MANUAL_ACTIVATION_SCREEN: 'MANUAL_ACTIVATION_SCREEN',
  HELP_SCREEN: 'HELP_SCREEN',
} as const;

type SeamlessScreen = keyof typeof SeamlessEsimScreenNames;

const { SEAMLESS_ACTIVATION_QR, SEAMLESS_ACTIVATION_MANUAL, SEAMLESS_ACTIVATION_HELP } =
  ScreenRegistry;

const trackedNames: Record<SeamlessScreen, (position: SimPosition) => string> = {
  QR_CODE_ACTIVATION_SCREEN: (at) => withSimPosition(SEAMLESS_ACTIVATION_QR.analyticsKey, at),
  MANUAL_ACTIVATION_SCREEN: (at) => withSimPosition(SEAMLESS_ACTIVATION_MANUAL.analyticsKey, at),
  HELP_SCREEN: () => SEAMLESS_ACTIVATION_HELP.analyticsKey,
};

type Props = {
  trackScreen: SeamlessScreen;
  children: (sim: {
    sid: string;
    esimData?: ESimPlan | null;
    simPosition: SimPosition;
  }) => ReactNode;
};

/**
 * Renders the modal for the QR code, manual installation and help screens. They appear before the
 * plan has loaded, and show its details once it has.
 */
export function InstallESimModal({ trackScreen, children }: Props) {
  const { params = {} }: PlanScreenProps['route'] = useRoute();
  const { sid = '', simPosition = 0 } = params;
  const { data: esimData } = useESimPlan(sid);

  return (
    <CmsModal
      cmsKey={SEAMLESS_ACTIVATION_QR}
      title={getESimModalTitle(esimData?.friendlyName)}
      isTitlePII
      trackedScreen={trackedNames[trackScreen](simPosition)}
      testID="install-esim-modal"
    >
      <View style={styles.page}>{children({ sid, esimData, simPosition })}</View>
    </CmsModal>
  );
}

const styles = StyleSheet.create({ page: { flexGrow: 1, padding: spacingScale.l } });
