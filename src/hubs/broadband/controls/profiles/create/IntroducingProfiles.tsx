import { PodButton } from 'content/buttons';
import { CmsModal } from 'content/frames';
import { PodImage } from 'content/media';
import { Pod, PodText } from 'content/pod';
import { sections } from 'helpers/analyticsKeys';
import { ScreenNames, ScreenRegistry } from 'helpers/screens';
import { useCorvNavigation } from '../../../network/opening';
import { ModalForm } from '../../../network/views/ModalForm';
import { Ticks } from './Ticks';

const entry = ScreenRegistry.CORV_INTRODUCING_PROFILES_MODAL;

/** Explains profiles to customers who have none yet. */
export function IntroducingProfiles() {
  const { nav, goBack } = useCorvNavigation();
  const start = () => nav({ screen: ScreenNames.CORV_PERSONALISE_PROFILE });

  return (
    <CmsModal cmsKey={entry} overrideClose={() => goBack()}>
      <Pod podKey={entry.cmsKey} analyticsName={sections.introducingProfiles}>
        {({ getText }) => (
          <>
            <PodImage mediaKey={entry.cmsKey} caption={`${getText().heading} image`} />
            <ModalForm buttons={<PodButton ctaKey="create" onPress={start} />}>
              <PodText
                component="heading"
                type="gradient"
                gradientProps={{ gradientStyle: 'bbPrimaryGradient' }}
                textType="body1"
                bold
                style={{ marginHorizontal: 0 }}
              />
              <Ticks />
            </ModalForm>
          </>
        )}
      </Pod>
    </CmsModal>
  );
}
