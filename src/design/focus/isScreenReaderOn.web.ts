/**
 * Always false, because browsers do not reveal whether a screen reader is on. React Native's own
 * function would always return true in browsers.
 */
export const isScreenReaderOn = async () => false;
