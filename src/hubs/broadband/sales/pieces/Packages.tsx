import { PodText, usePodContext } from 'content/pod';
import type { ComponentType } from 'react';
import { PlainHeading } from './Heading';

export type PackageProps = { sectionKey: string; highlight?: string };

/** Renders the headings of the surrounding content pod, and a card for each of its sections. */
export function Packages({ Card }: { Card: ComponentType<PackageProps> }) {
  const packages = usePodContext().helpers.getSections();
  return (
    <>
      <PlainHeading type="heading1" center testID="broadband-prospect-speeds-heading" />
      <PodText
        component="sub_heading"
        type="body2"
        center
        testID="broadband-prospect-speeds-sub-heading"
      />
      {packages.map(({ key, highlight }) => (
        <Card key={key} sectionKey={key} highlight={highlight?.[0]?.text} />
      ))}
    </>
  );
}
