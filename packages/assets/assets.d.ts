declare module '*.css';

declare module '*.png' {
  const image: number;
  export default image;
}

declare module '*.svg' {
  const Drawing: import('react').ComponentType<import('react-native-svg').SvgProps>;
  export default Drawing;
}

declare module '*.webp' {
  const image: number;
  export default image;
}

declare module '*.mp4' {
  const film: number;
  export default film;
}
