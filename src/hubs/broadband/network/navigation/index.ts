export { type CorvNavigation, useCorvNavigation } from './useCorvNavigation';
