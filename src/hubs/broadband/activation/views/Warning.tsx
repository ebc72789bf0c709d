import { PodText } from 'content/pod';
import { SolidAlert } from 'design/icons';
import { FocusedHeading } from './FocusedHeading';
import { HeaderIcon } from './HeaderIcon';

type Props = { textType: 'heading1' | 'heading2' | 'body1'; iconSize: number };

/** Renders the content pod's heading as a warning that something has gone wrong. */
export const Warning = ({ textType, iconSize }: Props) => (
  <>
    <HeaderIcon Icon={SolidAlert} size={iconSize} state="attention" testID="solid-alert" />
    <FocusedHeading>
      <PodText component="heading" type={textType} bold center testID="heading" />
    </FocusedHeading>
  </>
);
