import { eSim } from 'config/copy/eSim';
import { findByKey, selectPodByKey } from 'content/page/findContent';
import { useContentStackPageVariant } from 'content/queries';
import { elements } from 'helpers/analyticsKeys';
import { SupportTile, type SupportTileProps } from '../flow/SupportTile';
import { cmsKey } from './installPage';

const podKey = `${cmsKey}.shared`;
const ctaKey = `${podKey}.support.entry`;
const fallback = eSim.needInstallationSupport;

type Props = Omit<SupportTileProps, 'text' | 'url'> & { cmsPage?: string };

/**
 * Opens the installation help. Uses fallback text and a fallback URL if the content page fails to
 * load.
 */
export function InstallationSupportEntryPoint({ cmsPage = cmsKey, ...tile }: Props) {
  const page = useContentStackPageVariant(cmsPage);
  if (page.isPending) return null;

  const cta = findByKey(selectPodByKey(page.data, podKey)?.cta, ctaKey);
  return (
    <SupportTile
      text={cta?.text || fallback.title}
      url={cta?.url || fallback.url}
      analyticsElement={elements.needESimInstallationSupport}
      testID="e-sim-installation-support"
      {...tile}
    />
  );
}
