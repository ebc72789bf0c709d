export { TimeSelect } from './TimeSelect';
export { DisplayModes, possibleHours, possibleMinutes, type Time } from './time';
