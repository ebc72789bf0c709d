import { useIsVisible } from 'core/gateway/cache/useIsVisible';
import type { ComponentProps } from 'react';
import { Modal } from 'react-native';

/**
 * Renders a modal that belongs to a screen. It is hidden while another screen is in front, because it
 * would cover a screen that a link opens.
 */
export function ScreenModal({ visible = true, ...modal }: ComponentProps<typeof Modal>) {
  const isScreenVisible = useIsVisible(false);
  return <Modal {...modal} visible={visible && isScreenVisible} />;
}
