import { Button, type ButtonProps } from 'design/buttons';
import { noop } from 'helpers/values';
import { useRef } from 'react';
import type { View } from 'react-native';
import { ButtonSpinner } from './ButtonSpinner';
import { SpinnerOverlay } from './SpinnerOverlay';

export type SpinnerOverlayButtonProps = Omit<ButtonProps, 'postTextComponent' | 'ref'> & {
  testID: string;
  /** True while the action runs. */
  isActive: boolean;
  /** Replaces the text while the action runs. */
  activeText: string;
  /** Blocks the rest of the screen without dimming it. */
  transparentOverlay?: boolean;
};

/** Renders a button that shows a spinner and covers the rest of the form while its action runs. */
export function SpinnerOverlayButton({
  isActive,
  text,
  activeText,
  type = 'primary',
  testID,
  transparentOverlay,
  onPress,
  ...button
}: SpinnerOverlayButtonProps) {
  const place = useRef<View>(null);
  return (
    <>
      <Button
        {...button}
        ref={place}
        type={type}
        onPress={isActive ? noop : onPress}
        text={isActive ? activeText : text}
        testID={testID}
        postTextComponent={
          isActive && <ButtonSpinner isOnBlue={type === 'primary'} testID={`${testID}-spinner`} />
        }
      />
      <SpinnerOverlay
        isActive={isActive}
        text={button.accessibilityLabel || activeText}
        button={place}
        isTransparent={transparentOverlay}
      />
    </>
  );
}
