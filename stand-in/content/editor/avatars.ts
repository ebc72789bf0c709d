import type { PictureName } from '../../pictures';

const pictures: Record<string, PictureName> = {
  avatar1: 'foxAvatar',
  avatar2: 'pandaAvatar',
  avatar3: 'catAvatar',
  avatar4: 'bearAvatar',
  avatar5: 'owlAvatar',
  avatar6: 'frogAvatar',
  avatar7: 'rabbitAvatar',
  avatar8: 'lionAvatar',
  unassigned: 'nobodyAvatar',
  donotdisturb: 'quietAvatar',
  bedtime: 'bedtimeAvatar',
  homework: 'homeworkAvatar',
  dinner: 'dinnerAvatar',
};

const media = Object.fromEntries(
  Object.entries(pictures).map(([name, picture]) => [`zuviz3.corv.avatar.${name}`, picture]),
);

/** The pod with the avatars. Every page that shows profiles or schedules must include it. */
export const avatarsPod = { 'zuviz3.corv.avatars': { media } };
