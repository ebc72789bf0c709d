import { devicePrioritisation as texts } from 'config/copy/homeWifi/pause';
import { PodButton } from 'content/buttons';
import { CmsModal } from 'content/frames';
import { PodImage } from 'content/media';
import { Pod, PodText } from 'content/pod';
import { ModalWithHeader } from 'design/frames';
import { Section } from 'design/press';
import { elements, sections } from 'helpers/analyticsKeys';
import { ScreenNames } from 'helpers/screens';
import { StyleSheet } from 'react-native';
import { useCorvNavigation } from '../../../network/opening';
import { useRemoveFromBackStack } from '../../../network/opening/useRemoveFromBackStack';
import { useCorvContext } from '../../../network/provider';
import { HelpLink } from '../../../network/views';
import { ModalForm } from '../../../network/views/ModalForm';
import type { IssueParams, WithParams } from '../params';
import { useManageDowntime } from '../useManageDowntime';
import { IssueEntries } from './IssueEntries';
import { getIssueVariant } from './issueVariants';

/**
 * Explains why priority might not help this device. The customer can continue anyway, except during
 * downtime.
 */
export function DevicePrioritisationIssues({ route }: WithParams<IssueParams>) {
  const {
    issueType = '',
    deviceMacAddress = '',
    isExtendingPrioritisation = false,
    prioritisationEndTime,
    groupReference,
  } = route.params ?? {};
  const { navigate, goBack } = useCorvNavigation();
  const manageDowntime = useManageDowntime(groupReference);

  const isDowntime = issueType === IssueEntries.IN_DOWNTIME_SCHEDULE;
  const device = useCorvContext().hub?.findDeviceByMacAddress(deviceMacAddress);
  // Once the customer has ended the downtime, they return to where they can continue.
  useRemoveFromBackStack(isDowntime && device?.isDowntimeActive === false);

  const variant = getIssueVariant(issueType, isExtendingPrioritisation);
  if (!variant) return <ModalWithHeader isError retry={goBack} />;

  const continueAnyway = () =>
    navigate(ScreenNames.CORV_SELECT_PRIORITY_DURATION, {
      deviceMacAddress,
      isExtendingPrioritisation,
      prioritisationEndTime,
    });

  const buttons = (
    <Section name={variant.section}>
      {isDowntime ? (
        <PodButton
          ctaKey="manage-downtime"
          analyticsElement={elements.manageDowntime}
          onPress={manageDowntime}
        />
      ) : (
        <PodButton
          ctaKey="confirm"
          analyticsElement={
            isExtendingPrioritisation ? elements.extendAnyway : elements.prioritiseAnyway
          }
          onPress={continueAnyway}
        />
      )}
      <PodButton
        ctaKey="cancel"
        type="secondary"
        analyticsElement={elements.cancel}
        onPress={() => goBack()}
      />
    </Section>
  );

  return (
    <CmsModal cmsKey={variant.entry}>
      <Pod podKey={variant.podKey}>
        <ModalForm buttons={buttons}>
          <PodImage mediaIndex={0} resizeMode="contain" style={styles.icon} />
          <PodText
            component="heading"
            type="heading3"
            accessibilityRole="header"
            aria-level={2}
            bold
            center
          />
          <PodText component="body" type="screenSubHeading" center />
          {!isDowntime && (
            <Section name={sections.manageDevicePriorityHelp}>
              <HelpLink
                ctaKey="connection-tips"
                analyticsElement={elements.learnMoreAboutConnectionTips}
                webView={{ title: texts.webPageTitles.connectionTips }}
                iconSize={18}
                iconState="blue"
              />
            </Section>
          )}
        </ModalForm>
      </Pod>
    </CmsModal>
  );
}

const styles = StyleSheet.create({ icon: { width: '100%', height: 25 } });
