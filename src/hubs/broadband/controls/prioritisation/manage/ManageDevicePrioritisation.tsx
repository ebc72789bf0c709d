import { devicePrioritisation as texts } from 'config/copy/homeWifi/pause';
import { CmsModal } from 'content/frames';
import { Pod, type PodHelpers, PodText } from 'content/pod';
import { Section } from 'design/press';
import { SpinnerOverlayButton } from 'design/spinners';
import { themed, useThemedStyles } from 'design/theme';
import { IconText } from 'design/tiles';
import { elements } from 'helpers/analyticsKeys';
import { useCorvContext, useHubPage } from '../../../network/provider';
import { ModalForm } from '../../../network/views/ModalForm';
import { usePrioritiseDeviceNavigationChecks } from '../usePrioritiseDeviceNavigationChecks';
import { DevicePrioritisedCard } from './DevicePrioritisedCard';
import { decideManageVariant, extendable } from './manageVariants';
import { useEndPrioritisation } from './useEndPrioritisation';

/**
 * Shows the prioritised device. The customer can end its priority and, in most cases, extend it.
 */
export function ManageDevicePrioritisation() {
  const styles = useThemedStyles(createStyles);
  const { hub, frame } = useHubPage();
  const { isFetching: isRefreshing } = useCorvContext().corvQuery;

  const device = hub?.prioritisedDevice;
  const deviceName = device?.displayName ?? '';
  const reference = device?.connection.macAddress ?? '';
  const { contentType, entry, section } = hub ? decideManageVariant(device) : extendable;

  const end = useEndPrioritisation(deviceName, reference);
  const extension = usePrioritiseDeviceNavigationChecks({
    macAddress: reference,
    groupReference: device?.group?.reference,
    criteria: device,
    isExtendingPrioritisation: true,
    prioritisationEndTime: device?.prioritisation?.endsAt ?? undefined,
  });

  const renderButtons = (getCtaText: PodHelpers['getCtaText']) => (
    <Section name={section}>
      <SpinnerOverlayButton
        text={getCtaText('.endPrioritisation')}
        activeText={getCtaText('.ending')}
        isActive={end.isPending}
        disabled={!device}
        analyticsElement={elements.endPrioritisation}
        onPress={() => end.mutate({ reference })}
        testID="end-prioritisation-button"
      />
      {!contentType && (
        <SpinnerOverlayButton
          type="secondary"
          text={getCtaText('.extendTime')}
          activeText={getCtaText('.extendTime')}
          isActive={extension.isFetching}
          analyticsElement={elements.extendTime}
          onPress={extension.checkAndContinue}
          testID="extend-time"
        />
      )}
    </Section>
  );

  return (
    <CmsModal
      {...frame}
      // Wait for fresh data, because an extension is added to the current end time.
      isLoading={frame.isLoading || isRefreshing}
      cmsKey={entry}
      title={texts.manageTitle}
      isFirstScreen
    >
      <Pod podKey=".managePrioritisation.pod" fieldData={{ deviceName }}>
        {({ getCtaText, getSectionText }) => (
          <ModalForm buttons={renderButtons(getCtaText)}>
            {device && (
              <>
                <PodText component="sub_heading" type="body1" bold isPII />
                <PodText component="body" type="body1Secondary" />
                <DevicePrioritisedCard device={device} />
              </>
            )}
            {contentType && (
              <IconText
                text={getSectionText(`.${contentType}`).body}
                textType="textInput"
                iconSize={16}
                style={styles.note}
                textStyle={styles.noteText}
                testID={`${contentType}-info-card`}
              />
            )}
          </ModalForm>
        )}
      </Pod>
    </CmsModal>
  );
}

const createStyles = themed(({ spacing }) => ({
  note: { padding: spacing.m },
  noteText: { lineHeight: 25 },
}));
