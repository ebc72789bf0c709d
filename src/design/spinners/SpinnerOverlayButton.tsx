import { components } from 'config/copy/components';
import { Button, type ButtonProps } from 'design/buttons';
import { type Frame, measureInApp } from 'design/theme';
import { useLayoutEffect, useRef, useState } from 'react';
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

/** Renders a button that shows a spinner and blocks the screen while its action runs. */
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
