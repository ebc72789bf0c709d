import { PodButton } from 'content/buttons';
import { CmsModal } from 'content/frames';
import { Pod } from 'content/pod';
import { scrollByKeys } from 'design/frames/scrollByKeys';
import { elements } from 'helpers/analyticsKeys';
import { ScreenRegistry } from 'helpers/screens';
import { useEffect, useRef } from 'react';
import { ScrollView } from 'react-native';
import { useTrackedScreen } from 'telemetry/analytics/useTrackedScreen';
import { useReturnToHubScreen } from '../../../network/opening';
import { ModalForm } from '../../../network/views';
import { Headline } from '../../views/Headline';
import { TemplateBody } from './templates';
import { useIntroPages } from './useIntroPages';
import { usePodAccess } from './usePodAccess';

type Props = { route: { params?: { pod?: string; resetNavigationState?: boolean } } };

const { name, analyticsKey } = ScreenRegistry.CORV_POD_INTRO_MODAL;
const filling = { flexGrow: 1 };

/**
 * Explains how to plug in a Wi-Fi pod and where to put it. Each content pod is one page of the
 * introduction.
 */
export function PodIntroScreen({ route }: Props) {
  const { pod = '', resetNavigationState = false } = route.params ?? {};
  const access = usePodAccess();
  const { stepBack, onNext } = useIntroPages(pod);
  useReturnToHubScreen(resetNavigationState);
  useTrackedScreen(`${analyticsKey}-${pod.slice(1)}`);

  const scrollView = useRef<ScrollView>(null);
  useEffect(() => {
    if (pod) scrollView.current?.scrollTo({ y: 0, animated: false });
  }, [pod]);

  return (
    <CmsModal {...access} cmsKey={name} onGoBackHandle={stepBack} disableScroll>
      <ScrollView {...scrollByKeys} ref={scrollView} contentContainerStyle={filling}>
        <Pod key={pod} podKey={pod}>
          {({ getTags }) => (
            <ModalForm
              buttons={
                <PodButton ctaKey="next" analyticsElement={elements.next} onPress={onNext} />
              }
            >
              <Headline testID="pod-intro-heading" />
              <TemplateBody tags={getTags()} />
            </ModalForm>
          )}
        </Pod>
      </ScrollView>
    </CmsModal>
  );
}
