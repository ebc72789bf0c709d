import { PodText } from 'content/pod';
import { Figure } from '../views/Figure';
import { Warning } from '../views/Warning';

/** Explains what is wrong with the hub, with the text of the content pod. */
export const HubProblem = ({ mediaKey }: { mediaKey: string }) => (
  <>
    <Warning textType="body1" iconSize={40} />
    <PodText component="sub_heading" type="body2" center />
    <Figure mediaKey={mediaKey} height={250} />
  </>
);
