import { myProfile } from 'config/copy/account';
import { ModalWithHeader } from 'design/frames';
import { Markdown } from 'design/markdown';
import { themed, useThemedStyles } from 'design/theme';
import { ScreenRegistry } from 'helpers/screens';
import { View } from 'react-native';
import { useTrackedScreen } from 'telemetry/analytics/useTrackedScreen';
import { useTermsAndConditions } from './useTermsAndConditions';

export function VIPTermsAndConditionsModal() {
  const styles = useThemedStyles(createStyles);
  const terms = useTermsAndConditions('zuviz3.vipTermsAndConditions');
  useTrackedScreen(ScreenRegistry.VIP_TERMS_AND_CONDITIONS.analyticsKey);
  const text = terms.data?.bodyText;

  return (
    <ModalWithHeader
      title={myProfile.legalInformation.termsAndConditions.title}
      isLoading={!text && (terms.isPending || terms.isFetching)}
      isError={!text}
      error={terms.error}
      retry={() => terms.refetch()}
      testID="vip-terms-and-conditions-modal"
    >
      <View style={styles.page}>
        <Markdown>{text}</Markdown>
      </View>
    </ModalWithHeader>
  );
}

const createStyles = themed(({ spacing }) => ({
  page: { paddingHorizontal: spacing.l, paddingVertical: spacing.m },
}));
