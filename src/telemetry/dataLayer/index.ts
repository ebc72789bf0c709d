export { AppDataLayerProvider } from './AppDataLayerProvider';
