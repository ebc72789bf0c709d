import { Image } from 'expo-image';

export { Image as Picture };

export const prefetchPictures = (addresses: string[]) => Image.prefetch(addresses);
