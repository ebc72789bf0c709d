import { PodText } from 'content/pod';
import { SolidAlert } from 'design/icons';
import { Announced } from './Announced';
import { HeaderIcon } from './HeaderIcon';

type Props = { textType: 'heading1' | 'heading2' | 'body1'; iconSize: number };

/** Renders the content pod's heading as a warning that something has gone wrong. */
export const Warning = ({ textType, iconSize }: Props) => (
  <>
    <HeaderIcon Icon={SolidAlert} size={iconSize} state="attention" testID="solid-alert" />
    <Announced>
      <PodText component="heading" type={textType} bold center testID="heading" />
    </Announced>
  </>
);
