import { CmsModal } from 'content/frames';
import { Pod } from 'content/pod';
import { SuccessLayout } from 'design/status';
import { sections } from 'helpers/analyticsKeys';
import { getFullPodKey } from 'helpers/screens';
import type { PodModalParams } from '../podModalParams';

export type CmsSuccessModalProps = {
  route: {
    params?: Pick<PodModalParams, 'pageVariant' | 'pod' | 'title'> & { trackedScreen?: string };
  };
  /** Called when the button is pressed. The link in the content is ignored. */
  onPress?: () => void;
};

/** Renders the last screen of a flow, with content from a pod. */
export function CmsSuccessModal({ route: { params = {} }, onPress }: CmsSuccessModalProps) {
  const { pageVariant = '', pod = '', title, trackedScreen } = params;

  return (
    <CmsModal
      cmsKey={pageVariant}
      title={title}
      trackedScreen={trackedScreen ?? getFullPodKey({ pageVariantKey: pageVariant, podKey: pod })}
      isFirstScreen
    >
      <Pod podKey={pod} analyticsName={sections.userAction}>
        {({ getText, getCtaByIndex }) => (
          <SuccessLayout
            title={getText().heading}
            bodyText={getText().sub_heading}
            buttonText={getCtaByIndex(0)?.text}
            onPress={onPress}
          />
        )}
      </Pod>
    </CmsModal>
  );
}
