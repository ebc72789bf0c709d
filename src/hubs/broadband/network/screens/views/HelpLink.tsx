import { PodButton } from 'content/buttons';
import { InfoTile } from 'design/tiles';
import { ScreenNames } from 'helpers/screens';
import type { ComponentProps } from 'react';
import { useCorvNavigation } from '../../navigation';

type Props = Omit<ComponentProps<typeof InfoTile>, 'text' | 'onPress'> & {
  ctaKey: string;
  webView: { title: string; testID?: string };
};

/** A button of the pod around it, drawn as a tile that opens a page of help. */
export function HelpLink({ ctaKey, webView, ...tile }: Props) {
  const { navigate } = useCorvNavigation();
  return (
    <PodButton ctaKey={ctaKey}>
      {({ text, url }) => (
        <InfoTile
          {...tile}
          text={text ?? ''}
          onPress={() => navigate(ScreenNames.WEB_VIEW_MODAL, { ...webView, url: url ?? '' })}
        />
      )}
    </PodButton>
  );
}
