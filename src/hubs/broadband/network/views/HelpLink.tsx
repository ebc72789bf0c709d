import { PodButton } from 'content/buttons';
import type { ContentCta } from 'core/content';
import { InfoTile } from 'design/tiles';
import { ScreenNames } from 'helpers/screens';
import type { ComponentProps } from 'react';
import { useCorvNavigation } from '../opening';

type Props = Omit<ComponentProps<typeof InfoTile>, 'text' | 'onPress'> & {
  webView: { title?: string; testID?: string };
};

/** Renders a button from the content as a tile that opens a help page. */
export function HelpTile({ cta, webView, ...tile }: Props & { cta: ContentCta }) {
  const { navigate } = useCorvNavigation();
  const openHelp = () => navigate(ScreenNames.WEB_VIEW_MODAL, { ...webView, url: cta.url ?? '' });
  return <InfoTile {...tile} text={cta.text ?? ''} onPress={openHelp} />;
}

/** Renders a `HelpTile` for a button of the surrounding content pod. */
export const HelpLink = ({ ctaKey, ...tile }: Props & { ctaKey: string }) => (
  <PodButton ctaKey={ctaKey}>{(cta) => <HelpTile {...tile} cta={cta} />}</PodButton>
);
