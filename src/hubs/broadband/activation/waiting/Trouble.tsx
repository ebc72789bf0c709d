import { PodText } from 'content/pod';
import { Figure } from '../views/Figure';
import { Warning } from '../views/Warning';

/** What has gone wrong with the hub, in the words of the pod. */
export const Trouble = ({ mediaKey }: { mediaKey: string }) => (
  <>
    <Warning textType="body1" iconSize={40} />
    <PodText component="sub_heading" type="body2" center />
    <Figure mediaKey={mediaKey} height={250} />
  </>
);
