import { PodButton } from 'content/buttons';
import { Section } from 'design/press';
import { InfoTile } from 'design/tiles';
import { ScreenNames } from 'helpers/screens';
import type { ComponentProps } from 'react';
import { useCorvNavigation } from '../../network/navigation';

type Props = Omit<ComponentProps<typeof InfoTile>, 'text' | 'onPress'> & {
  ctaKey: string;
  section: string;
  webView: { title: string; testID?: string };
};

/** A button of the pod around it, drawn as a tile that opens a page of help. */
export function HelpLink({ ctaKey, section, webView, ...tile }: Props) {
  const { navigate } = useCorvNavigation();
  return (
    <Section name={section}>
      <PodButton ctaKey={ctaKey}>
        {({ text, url }) => (
          <InfoTile
            {...tile}
            text={text ?? ''}
            onPress={() => navigate(ScreenNames.WEB_VIEW_MODAL, { ...webView, url: url ?? '' })}
          />
        )}
      </PodButton>
    </Section>
  );
}
