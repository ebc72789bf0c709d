import { LoadingAnimationScreen } from 'design/splash/LoadingAnimationScreen';

export const Still = () => <LoadingAnimationScreen isPlaceholder />;

export const Moving = () => <LoadingAnimationScreen />;
