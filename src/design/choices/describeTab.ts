import type { AccessibilityProps, PlatformOSType } from 'react-native';

type Tab = { heading: string; position: number; count: number; isSelected: boolean };

/** What a screen reader says of a tab. */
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
      // Browsers tell the place of a tab by themselves, and that it is selected by its state.
      return { accessibilityLabel: heading, accessibilityState: { selected: isSelected } };
    default:
      return { accessibilityLabel: selected + heading, accessibilityHint: place };
  }
}
