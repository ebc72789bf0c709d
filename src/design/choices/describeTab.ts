import type { AccessibilityProps, PlatformOSType } from 'react-native';

type Tab = { heading: string; position: number; count: number; isSelected: boolean };

/** Returns what a screen reader reads for a tab. */
export function describeTab(
  platform: PlatformOSType,
  { heading, position, count, isSelected }: Tab,
): AccessibilityProps {
  const selected = isSelected ? 'Selected, ' : '';
  const place = `${position} of ${count}`;

  switch (platform) {
    case 'ios':
      return {
        accessibilityLabel: `${selected}tab ${place}`,
        accessibilityHint: isSelected ? heading : `${heading}, Double-tap to make a selection`,
      };
    case 'web':
      // Browsers announce the tab's position themselves, and read the selection from the state.
      return { accessibilityLabel: heading, accessibilityState: { selected: isSelected } };
    default:
      return { accessibilityLabel: selected + heading, accessibilityHint: place };
  }
}
