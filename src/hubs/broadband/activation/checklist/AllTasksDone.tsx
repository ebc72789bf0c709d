import { PodButton } from 'content/buttons';
import { PodImage } from 'content/media';
import { Pod, PodText } from 'content/pod';
import { TickInDisc } from 'design/icons';
import { FAST_IMAGE_SQUARE_ASPECT_RATIO } from 'design/images';
import { useCorvNavigation } from '../../network/opening';
import { ModalForm } from '../../network/views/ModalForm';
import { HeaderIcon } from '../views/HeaderIcon';
import { Headline } from '../views/Headline';

export function AllTasksDone() {
  const { goBack } = useCorvNavigation();
  return (
    <Pod podKey=".onboarding-completed">
      <ModalForm
        buttons={
          <PodButton
            ctaKey=".navigate-to-bb-hub"
            onPress={() => goBack()}
            testID="nav-to-broadband"
          />
        }
      >
        <HeaderIcon Icon={TickInDisc} size={40} state="attention" />
        <Headline testID="feature-onboarding-complete-heading" />
        <PodImage
          mediaIndex={0}
          resizeMode="contain"
          aspectRatio={FAST_IMAGE_SQUARE_ASPECT_RATIO}
        />
        <PodText component="body" type="body1Spaced" center />
      </ModalForm>
    </Pod>
  );
}
