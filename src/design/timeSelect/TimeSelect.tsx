import { useState } from 'react';
import { type DurationDisplayProps, DurationSelectionDisplay } from './DurationSelectionDisplay';
import { ModalBox, type ModalBoxProps } from './ModalBox';
import { TimeSelectionDisplay } from './TimeSelectionDisplay';
import { DisplayModes, type Time } from './time';

type Props = Omit<DurationDisplayProps, 'onPress' | 'testID'> &
  Pick<ModalBoxProps, 'possibleHours' | 'possibleMinutes' | 'modalText'> & {
    /** Gets what was confirmed. The field shows it once it comes back as `time`. */
    onFinished(time: Time): void;
    /** Follows every closing, confirmed or not. */
    onClose?(): void;
    displayMode?: DisplayModes;
    /** Opens the wheels each time it turns true. */
    displayModal?: boolean;
    testID?: string;
  };

/** A field for a time of day or a duration, which is picked on two wheels. */
export function TimeSelect({
  onFinished,
  onClose,
  displayMode = DisplayModes.duration,
  displayModal = false,
  possibleHours,
  possibleMinutes,
  modalText,
  testID = 'time-select',
  ...field
}: Props) {
  const [isOpen, setIsOpen] = useState(displayModal);
  const [followed, follow] = useState(displayModal);
  if (displayModal !== followed) {
    follow(displayModal);
    if (displayModal) setIsOpen(true);
  }

  function finish(time?: Time) {
    if (time) onFinished(time);
    onClose?.();
    setIsOpen(false);
  }

  const Display =
    displayMode === DisplayModes.time ? TimeSelectionDisplay : DurationSelectionDisplay;
  return (
    <>
      <Display {...field} onPress={() => setIsOpen(true)} testID={testID} />
      {isOpen && (
        <ModalBox
          {...{ possibleHours, possibleMinutes, displayMode, modalText }}
          time={field.time}
          onFinished={finish}
        />
      )}
    </>
  );
}
