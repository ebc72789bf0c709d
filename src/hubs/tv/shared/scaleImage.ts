export type Size = { width: number; height: number };

const tallImagesPercentWidthOfContainer = 0.8;

/** Returns the size at which to render a picture. */
export function scaleImage(
  picture: Size | undefined,
  containerWidth: number,
  fixedHeight = 0,
): Size {
  if (!picture?.width || !picture.height) return { width: 0, height: 0 };
  const ratio = picture.width / picture.height;
  if (fixedHeight) return { width: fixedHeight * ratio, height: fixedHeight };

  const width = containerWidth * (ratio < 1 ? tallImagesPercentWidthOfContainer : 1);
  return { width, height: width / ratio };
}
