import { useState } from 'react';
import { type DurationDisplayProps, DurationSelectionDisplay } from './DurationSelectionDisplay';
import { ModalBox, type ModalBoxProps } from './ModalBox';
import { TimeSelectionDisplay } from './TimeSelectionDisplay';
import { DisplayModes, type Time } from './time';

type Props = Omit<DurationDisplayProps, 'onPress' | 'testID'> &
  Pick<ModalBoxProps, 'possibleHours' | 'possibleMinutes' | 'modalText'> & {
    /** Called with the confirmed time. To show it in the field, pass it back as `time`. */
    onFinished(time: Time): void;
    /** Called each time the modal closes, with or without a confirmation. */
    onClose?(): void;
    displayMode?: DisplayModes;
    /** Opens the modal each time it changes to true. */
    displayModal?: boolean;
    testID?: string;
  };

/** Renders a field for a time of day or a duration. The customer selects the time on two wheels. */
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
  const [lastDisplayModal, setLastDisplayModal] = useState(displayModal);
  if (displayModal !== lastDisplayModal) {
    setLastDisplayModal(displayModal);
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
