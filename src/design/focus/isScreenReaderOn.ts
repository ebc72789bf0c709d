import { AccessibilityInfo } from 'react-native';

export const isScreenReaderOn = () => AccessibilityInfo.isScreenReaderEnabled();
