import { PodText, TickList } from 'content/pod';
import type { ComponentType } from 'react';
import { View } from 'react-native';
import { Figure } from '../../views/Figure';
import { Duration } from '../Duration';

const CmsContentImage = () => (
  <>
    <PodText component="body" type="body2" center />
    <Figure />
  </>
);

const CmsImageBullet = () => (
  <>
    <Figure />
    <View>
      <TickList />
    </View>
  </>
);

const CmsCallout = () => (
  <>
    <PodText component="sub_heading" type="body1Medium" center testID="subheading-text" />
    <Duration />
    <Figure />
  </>
);

const templates = new Map<string | undefined, ComponentType>([
  ['template:content-image', CmsContentImage],
  ['template:image-bullet', CmsImageBullet],
  ['template:callout', CmsCallout],
]);

/** Renders the layout that the first "template:" tag of a content pod selects. */
export function TemplateBody({ tags }: { tags?: readonly string[] }) {
  const Body = templates.get(tags?.find((tag) => tag.startsWith('template:')));
  return Body ? <Body /> : null;
}
