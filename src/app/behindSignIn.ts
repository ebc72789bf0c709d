/** Everything that only signed-in customers see, loaded as one script. */
export { ChatProvider } from 'engagement/chat/ChatProvider';
export { UmlautProvider } from 'engagement/networkQuality/UmlautProvider';
export { NotificationPrompt } from 'engagement/notifications/NotificationPrompt';
export { CorvaneActivation } from 'hubs/broadband/activation/CorvaneActivation';
export { HomePreloader } from 'hubs/home/hubScreen/HomePreloader';
export { StoriesProvider } from 'hubs/home/stories/StoriesProvider';
export { OnboardingWrapper } from './gates/onboarding/OnboardingWrapper';
export { LaunchNavigator } from './navigation/LaunchNavigator';
