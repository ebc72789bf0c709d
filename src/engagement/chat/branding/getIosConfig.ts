import type { PageVariant } from 'core/content';
import type { Branding } from 'platform/chat/port';
import { iosConfig } from './iosConfig';

const PREFIX = 'zuviz3.livePerson.iosConfig.';

/** Maps the chat service's fields to the names of their pictures in the content service. */
const imageFields = {
  brandAvatarImageUrl: 'brandAvatarImage',
  photoSharingMenuLibraryImageUrl: 'photoSharingMenuLibraryImage',
  fileSharingMenuFileImageUrl: 'fileSharingMenuFileImage',
  photoSharingMenuCameraImageUrl: 'photoSharingMenuCameraImage',
  photoSharingOpenMenuImageButtonUrl: 'photoSharingOpenMenuButtonImage',
  photoSharingCloseMenuImageButtonUrl: 'photoSharingCloseMenuButtonImage',
  remoteUserDefaultAvatarImageUrl: 'remoteUserDefaultAvatarImage',
  botUserDefaultAvatarImageUrl: 'remoteUserDefaultAvatarImage',
};

export function getIosConfig({ pods }: Pick<PageVariant, 'pods'>): Branding {
  const urls = new Map(
    pods?.[0]?.media?.map(({ key = '', asset }) => {
      if (!asset) throw new Error(`${key} has no picture`);
      return [key.replace(PREFIX, ''), asset.url];
    }),
  );
  const images = Object.entries(imageFields).map(([field, name]) => [field, urls.get(name)]);
  return { ...iosConfig, ...Object.fromEntries(images) };
}
