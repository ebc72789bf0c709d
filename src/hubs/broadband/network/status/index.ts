export { AvatarImage } from './AvatarImage';
export { GradientFamily } from './GradientFamily';
export { IconWithStatus } from './IconWithStatus';
export { ProfileAvatar } from './ProfileAvatar';
