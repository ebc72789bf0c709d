import { PodText } from 'content/pod';
import { Clock } from 'design/icons';
import { IconText } from 'design/tiles';

const centred = { alignSelf: 'center', maxWidth: '100%' } as const;

/** Renders the content pod's body text, which says how long something takes. */
export const Duration = () => (
  <PodText component="body">
    {(text) => <IconText text={text} icon={Clock} style={centred} />}
  </PodText>
);
