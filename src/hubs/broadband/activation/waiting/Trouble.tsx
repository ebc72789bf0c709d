import { PodText } from 'content/pod';
import { SolidAlert } from 'design/icons';
import { Announced } from '../views/Announced';
import { Emblem } from '../views/Emblem';
import { Figure } from '../views/Figure';

/** What has gone wrong with the hub, in the words of the pod. */
export const Trouble = ({ mediaKey }: { mediaKey: string }) => (
  <>
    <Emblem Icon={SolidAlert} size={40} state="attention" />
    <Announced>
      <PodText component="heading" type="body1" bold center />
    </Announced>
    <PodText component="sub_heading" type="body2" center />
    <Figure mediaKey={mediaKey} height={250} />
  </>
);
