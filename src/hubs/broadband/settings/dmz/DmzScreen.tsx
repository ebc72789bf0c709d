import { PodButton } from 'content/buttons';
import { CmsModal } from 'content/frames';
import { Pod, type PodHelpers, PodText } from 'content/pod';
import { getLoadState } from 'core/loading/getLoadState';
import { useDmzQuery } from 'core/operations/homeWifi/dmz.generated';
import { Toggle } from 'design/choices';
import { AboveKeyboard } from 'design/frames';
import { ExternalLink } from 'design/icons';
import { SpinnerOverlay } from 'design/spinners';
import { spacingScale } from 'design/theme';
import { elements, sections } from 'helpers/analyticsKeys';
import { ScreenNames } from 'helpers/screens';
import { StyleSheet, View } from 'react-native';
import { getLeaveAlert } from '../../network/changes';
import { useCorvNavigation } from '../../network/opening';
import { selectHub } from '../../network/provider';
import { HelpTile, ModalForm } from '../../network/views';
import { IpAddress } from './IpAddress';
import { useDmzForm } from './useDmzForm';
import { useToggleDmz } from './useToggleDmz';

const page = ScreenNames.CORV_DMZ_SCREEN;

export function DmzScreen() {
  const { navigate } = useCorvNavigation();
  // Refetches at each visit, because another phone may have turned the DMZ on.
  const query = useDmzQuery({}, { select: selectHub, refetchOnMount: 'always' });
  const form = useDmzForm(query.data);
  const { isEnabled, isOnAtHub } = form;
  const toggleDmz = useToggleDmz(isOnAtHub, () => form.setIsEnabled(undefined));

  function onToggleOff() {
    form.resetTo(false);
    toggleDmz.mutate({ isEnabled: false });
  }

  function onTogglePress(ask: PodHelpers['getAlert']) {
    if (!isEnabled) form.setIsEnabled(true);
    else if (isOnAtHub) ask(`${page}.disableAlert`, onToggleOff);
    else form.resetTo(false);
  }

  function save() {
    const variables = { isEnabled, ipAddress: form.newAddress };
    if (isOnAtHub) toggleDmz.mutate(variables);
    else navigate(ScreenNames.CORV_DMZ_CONFIRMATION, variables);
  }

  const buttons = (
    <>
      <PodButton
        ctaKey="saveCta"
        component="spinner"
        isActive={toggleDmz.isPending}
        disabled={!form.newAddress || query.isRefetching}
        analyticsElement={elements.saveChanges}
        onPress={save}
      />
      <PodButton
        ctaKey="cancelCta"
        type="secondary"
        analyticsElement={elements.cancel}
        onPress={() => form.resetTo(isOnAtHub)}
      />
    </>
  );

  return (
    <AboveKeyboard offset={spacingScale.xl}>
      <CmsModal
        cmsKey={page}
        {...getLoadState(query)}
        retry={query.refetch}
        onRefreshPull={query.refetch}
        alertPod={form.hasChanges ? getLeaveAlert('.exitAlert', toggleDmz) : undefined}
        testID="dmz-screen"
      >
        <Pod podKey=".pod" analyticsName={sections.dmz}>
          {({ getAlert, getText }) => (
            <ModalForm buttons={isEnabled && buttons}>
              <SpinnerOverlay isActive={toggleDmz.isPending && !isEnabled} />
              <View style={styles.row}>
                <View style={styles.fill}>
                  <PodText component="sub_heading" type="screenHeading" />
                </View>
                <Toggle
                  value={isEnabled}
                  onValueChange={() => onTogglePress(getAlert)}
                  label={getText().sub_heading}
                  analyticsElement={isEnabled ? elements.toggleOff : elements.toggleOn}
                  testID="dmz-toggle"
                />
              </View>
              <PodText component="body" type="body2" />
              <PodButton ctaKey="helpCta">
                {(cta) => (
                  <HelpTile
                    cta={cta}
                    secondIcon={ExternalLink}
                    webView={{ title: cta.description, testID: 'dmz-help-modal' }}
                    analyticsElement={elements.help}
                    testID="dmz-help-tile"
                  />
                )}
              </PodButton>
              {isEnabled && (
                <IpAddress
                  networkIdNumbers={query.data?.networkId ?? []}
                  hostIdNumber={form.hostIdNumber}
                  onChange={form.setHostIdNumber}
                  error={form.error}
                  isDmzEnabled={isOnAtHub}
                />
              )}
            </ModalForm>
          )}
        </Pod>
      </CmsModal>
    </AboveKeyboard>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacingScale.m },
});
