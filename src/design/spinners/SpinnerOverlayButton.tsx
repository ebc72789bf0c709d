import { components } from 'config/copy/components';
import { Button, type ButtonProps } from 'design/buttons';
import { type Frame, measureInApp } from 'design/theme';
import { useLayoutEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { ButtonSpinner } from './ButtonSpinner';
import { ScreenCover } from './ScreenCover';

export type SpinnerOverlayButtonProps = Omit<ButtonProps, 'postTextComponent'> & {
  testID: string;
  /** The action is running. */
  isActive: boolean;
  /** Replaces the text while the action runs. */
  activeText: string;
  /** Blocks the rest of the screen without dimming it. */
  transparentOverlay?: boolean;
  /** The way out of an action that may never end: Android's back button, or Escape. */
  onRequestClose?: () => void;
};

/** The button for actions that take a while: it spins, and nothing else can be pressed. */
export function SpinnerOverlayButton({
  isActive,
  text,
  activeText,
  type = 'primary',
  testID,
  transparentOverlay = false,
  onRequestClose,
  ...button
}: SpinnerOverlayButtonProps) {
  const place = useRef<View>(null);
  const [frame, setFrame] = useState<Frame>();

  const spokenText = activeText || components.loading.accessibilityLabel;

  useLayoutEffect(() => {
    if (isActive) measureInApp(place.current, setFrame);
  }, [isActive]);

  return (
    <View ref={place} collapsable={false}>
      <Button
        {...button}
        {...(isActive && !activeText && { accessibilityLabel: spokenText })}
        type={type}
        text={isActive ? activeText : text}
        testID={testID}
        postTextComponent={
          isActive && <ButtonSpinner isOnBlue={type === 'primary'} testID={`${testID}-spinner`} />
        }
      />
      {isActive && (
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
