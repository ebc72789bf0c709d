import { InfoTile } from 'design/tiles';
import type { ComponentProps } from 'react';
import { useWebview } from 'webPages/screens/useWebview';

export type SupportTileProps = Omit<ComponentProps<typeof InfoTile>, 'onPress'> & { url: string };

/** Opens the website's installation help in a web view on top of the flow. */
export function SupportTile({ url, ...tile }: SupportTileProps) {
  const { generateWebviewNavigation } = useWebview();
  const testID = 'esim-installation-support-webview';
  return (
    <InfoTile {...tile} onPress={generateWebviewNavigation({ title: tile.text, url, testID })} />
  );
}
