import { Divider } from 'design/tiles/Divider';
import { BlockView } from './BlockView';
import type { DividerBlock } from './section';

export function DynamicDivider({ section }: { section: DividerBlock }) {
  const testID = `${section._metadata?.uid}-dynamic-divider`;
  return (
    <BlockView block={section} testID={`${testID}-view`}>
      <Divider color={section.colour ? `#${section.colour}` : undefined} testID={testID} />
    </BlockView>
  );
}
