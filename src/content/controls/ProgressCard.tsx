import { MissingContent } from 'content/page/MissingContent';
import { Pod, usePodContext, usePodText } from 'content/pod';
import { ProgressCard as Card } from 'design/progress';
import { processBlock } from 'helpers/contentTemplates';

type Props = {
  podKey: string;
  /**
   * The number of completed steps and the total. Editors can insert both as "{{progress}}", which
   * becomes "1/3", for example.
   */
  progress: { current: number; maximum: number };
  /** Called with the URL of the pod's button "cta". */
  onPress: (url: string) => void;
  onClose: () => void;
};

/** Renders a progress card whose content comes from a pod. */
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
