import { MissingContent } from 'content/page/MissingContent';
import { Pod, usePodContext, usePodText } from 'content/pod';
import { ProgressCard as Card } from 'design/progress';
import { processBlock } from 'helpers/contentTemplates';

type Props = {
  podKey: string;
  /**
   * The number of completed steps, and of all steps. The pod's texts can contain both as
   * "{{progress}}".
   */
  progress: { current: number; maximum: number };
  /** Called with the URL of the pod's button "cta". */
  onPress: (url: string) => void;
  onClose: () => void;
};

/** Renders a progress card with texts from a pod. */
export const ProgressCard = ({ podKey, ...card }: Props) => (
  <Pod
    podKey={podKey}
    fieldData={{ progress: `${card.progress.current}/${card.progress.maximum}` }}
  >
    <CardWithTexts {...card} />
  </Pod>
);

function CardWithTexts({ onPress, ...card }: Omit<Props, 'podKey'>) {
  const { pod, helpers, fieldData } = usePodContext();
  const heading = usePodText('heading');
  const subHeading = usePodText('sub_heading');
  const body = usePodText('body');
  const cta = helpers.getCta('cta');

  return (
    <>
      <Card
        {...card}
        {...{ heading, subHeading, body }}
        cta={cta && processBlock(cta.text, pod?.cta, undefined, fieldData)}
        onPress={() => onPress(cta?.url ?? '')}
      />
      {!cta && <MissingContent testID="cta.error" />}
    </>
  );
}
