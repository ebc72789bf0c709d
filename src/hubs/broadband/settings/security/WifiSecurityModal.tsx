import { PodButton } from 'content/buttons';
import { CmsModal } from 'content/frames';
import { Pod, type PodHelpers, PodText } from 'content/pod';
import { Dropdown } from 'design/dropdown';
import { ExternalLink } from 'design/icons';
import { Section } from 'design/press';
import { elements, screens, sections } from 'helpers/analyticsKeys';
import { ScreenNames } from 'helpers/screens';
import { getLeaveAlert } from '../../network/changes';
import { useCorvNavigation } from '../../network/opening';
import { HelpLink, ModalForm } from '../../network/views';
import { securityChoices } from './securityLevels';
import { useSecurityLevel } from './useSecurityLevel';

const pageKey = ScreenNames.CORV_WIFI_SECURITY;

export function WifiSecurityModal() {
  const { goBack } = useCorvNavigation();
  const level = useSecurityLevel();
  const { frame, selected, select, isChanged, save, isPending } = level;

  function handleSaveOnPress({ getAlert }: PodHelpers) {
    if (!selected) return;
    const { alertPod, value } = selected;
    const section = `${sections.confirmSecurityLevel}-${value}`;
    getAlert(alertPod && `${pageKey}${alertPod}`, () => save(selected), section);
  }

  return (
    <CmsModal
      {...frame}
      cmsKey={pageKey}
      trackedScreen={screens.wifiSecurityLevel}
      alertPod={
        isChanged
          ? { ...getLeaveAlert('.alertPod.leavePage', level), onConfirm: goBack }
          : undefined
      }
    >
      {({ close }) => (
        <Pod podKey=".pod">
          {(pod) => (
            <ModalForm
              buttons={
                <Section name={sections.wifiSecurityLevelUpdated}>
                  <PodButton
                    ctaKey=".save"
                    component="spinner"
                    isActive={isPending}
                    disabled={!isChanged}
                    analyticsElement={elements.continue}
                    onPress={() => handleSaveOnPress(pod)}
                  />
                  <PodButton
                    ctaKey=".cancel"
                    type="secondary"
                    analyticsElement={elements.cancel}
                    onPress={() => close()}
                  />
                </Section>
              }
            >
              <PodText component="body" type="body2" />
              <HelpLink
                ctaKey=".help"
                secondIcon={ExternalLink}
                webView={{ title: pod.getCtaText('.help'), testID: 'wifi-security-help-modal' }}
                analyticsElement={elements.help}
                testID="wifi-security-help-tile"
              />
              <Section name={sections.wifiSecurityLevelDropdown}>
                <Dropdown
                  label={pod.getSectionText('.currentSecurityLevel.section').sub_heading}
                  alwaysShowLabel
                  items={securityChoices}
                  initialValue={selected && securityChoices.indexOf(selected)}
                  onPress={({ item }) => select(item)}
                />
              </Section>
            </ModalForm>
          )}
        </Pod>
      )}
    </CmsModal>
  );
}
