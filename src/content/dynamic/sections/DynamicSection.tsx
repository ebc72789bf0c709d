import { View } from 'react-native';
import { DynamicContentBlock } from './DynamicContentBlock';
import { DynamicDeprecatedMedia } from './DynamicDeprecatedMedia';
import { DynamicDivider } from './DynamicDivider';
import { DynamicMedia } from './DynamicMedia';
import type { ContentSection } from './section';

export function DynamicSection({ section }: { section?: ContentSection }) {
  if (!section) return null;
  const { divider, label, media_new, media } = section;
  return (
    <View testID="dynamic-section-view">
      {divider && <DynamicDivider section={divider} />}
      {label && <DynamicContentBlock section={label} />}
      {media_new && <DynamicMedia section={media_new} />}
      {media && <DynamicDeprecatedMedia section={media} />}
    </View>
  );
}
