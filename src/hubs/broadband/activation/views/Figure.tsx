import { PodImage } from 'content/media';

/** A picture of the pod, whole and as high as asked. */
export const Figure = ({ mediaKey, height }: { mediaKey: string; height: number }) => (
  <PodImage mediaKey={mediaKey} resizeMode="contain" style={{ width: '100%', height }} />
);
