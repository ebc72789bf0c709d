/** Browsers do not reveal this, and React Native would always return true there. */
export const isScreenReaderOn = async () => false;
