/** Browsers do not tell, and React Native's answer there is always "yes". */
export const isScreenReaderOn = async () => false;
