import { components } from 'config/copy/components';
import { Button, type ButtonProps } from 'design/buttons';
import { type Frame, measureInApp } from 'design/theme';
import { noop } from 'helpers/values';
import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { ButtonSpinner } from './ButtonSpinner';
import { ScreenCover } from './ScreenCover';

export type SpinnerOverlayButtonProps = Omit<ButtonProps, 'postTextComponent'> & {
  testID: string;
  /** True while the action runs. */
  isActive: boolean;
  /** Replaces the text while the action runs. */
  activeText: string;
  /** Blocks the rest of the screen without dimming it. */
  transparentOverlay?: boolean;
  /** Called on Android's back button or Escape, to leave an action that may never end. */
  onRequestClose?: () => void;
};

/** Milliseconds. After that, the customer can leave an action that has no response. */
const LONGEST_BLOCK = 5000;

/**
 * Renders a button that shows a spinner while its action runs. Blocks the screen at first, and the
 * button until the end.
 */
export function SpinnerOverlayButton({
  isActive,
  text,
  activeText,
  type = 'primary',
  testID,
  transparentOverlay = false,
  onRequestClose,
  onPress,
  ...button
}: SpinnerOverlayButtonProps) {
  const place = useRef<View>(null);
  const [frame, setFrame] = useState<Frame>();
  const [isLate, setIsLate] = useState(false);

  const spokenText = activeText || components.loading.accessibilityLabel;

  useLayoutEffect(() => {
    if (isActive) measureInApp(place.current, setFrame);
  }, [isActive]);

  useEffect(() => {
    if (!isActive) return;
    const timer = setTimeout(() => setIsLate(true), LONGEST_BLOCK);
    return () => {
      clearTimeout(timer);
      setIsLate(false);
    };
  }, [isActive]);

  return (
    <View ref={place} collapsable={false}>
      <Button
        {...button}
        {...(isActive && !activeText && { accessibilityLabel: spokenText })}
        type={type}
        onPress={isActive ? noop : onPress}
        text={isActive ? activeText : text}
        testID={testID}
        postTextComponent={
          isActive && <ButtonSpinner isOnBlue={type === 'primary'} testID={`${testID}-spinner`} />
        }
      />
      {isActive && !isLate && (
        <ScreenCover
          text={spokenText}
          isTransparent={transparentOverlay}
          button={frame}
          onRequestClose={onRequestClose}
        />
      )}
    </View>
  );
}
