export { type GradientPosition, LinearGradient } from './LinearGradient';
