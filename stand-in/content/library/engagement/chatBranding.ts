import { page } from '../../editor';

export const chatBranding = page('zuviz3.livePerson', {
  pods: {
    '.iosConfig': {
      media: {
        '.brandAvatarImage': 'chatSpot',
        '.remoteUserDefaultAvatarImage': 'agentSpot',
        '.photoSharingMenuLibraryImage': 'photoIcon',
        '.photoSharingMenuCameraImage': 'takePhotoIcon',
        '.fileSharingMenuFileImage': 'fileIcon',
        '.photoSharingOpenMenuButtonImage': 'attachIcon',
        '.photoSharingCloseMenuButtonImage': 'closeIcon',
      },
    },
  },
});
