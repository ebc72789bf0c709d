import type { ContentCta } from 'core/content';
import { ExternalLink } from 'design/icons';
import { InfoTile } from 'design/tiles';
import { elements } from 'helpers/analyticsKeys';
import { ScreenNames } from 'helpers/screens';
import { useCorvNavigation } from '../../network/navigation';

type Props = {
  cta: ContentCta;
  /** Heads the web page. */
  title?: string;
  /** Begins the test ids of the tile and of the page. */
  subject: string;
  iconSize?: number;
};

/** Opens the site's help on a setting. */
export function HelpTile({ cta, title, subject, iconSize }: Props) {
  const { navigate } = useCorvNavigation();
  const helpPage = { title, url: cta.url, testID: `${subject}-help-modal` };
  return (
    <InfoTile
      text={cta.text ?? ''}
      iconSize={iconSize}
      secondIcon={ExternalLink}
      analyticsElement={elements.help}
      onPress={() => navigate(ScreenNames.WEB_VIEW_MODAL, helpPage)}
      testID={`${subject}-help-tile`}
    />
  );
}
