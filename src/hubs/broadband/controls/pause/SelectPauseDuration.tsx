import { pauseDevice } from 'config/copy/homeWifi/pause';
import { RadioList } from 'design/choices';
import { StylableSection } from 'design/press';
import { possibleHours, possibleMinutes, TimeSelect } from 'design/timeSelect';
import { elements, sections } from 'helpers/analyticsKeys';
import { View } from 'react-native';
import type { PauseDuration } from './usePauseDuration';

/** Renders the standard pause lengths and a field for a custom length. */
export const SelectPauseDuration = ({ choice }: { choice: PauseDuration }) => (
  <View>
    <StylableSection name={sections.pauseDurationOption} marginTopSize="s">
      <RadioList<string>
        accessibilityLabel={pauseDevice.durationsAccessibilityLabel}
        data={pauseDevice.selectableDurations}
        selectedValue={choice.option}
        onValueChange={choice.choose}
        analyticsElement={elements.pauseDuration}
        testID="pause-device-time-selection"
      />
    </StylableSection>
    <StylableSection name={sections.setPauseDuration} marginTopSize="s">
      <TimeSelect
        {...{ possibleHours, possibleMinutes }}
        time={choice.customTime}
        displayModal={choice.shouldShowWheel}
        isDisabled={!choice.isCustom}
        isError={choice.isCustomTimeMissing}
        modalText={pauseDevice.modal}
        onFinished={choice.setCustomTime}
        onClose={choice.onWheelClosed}
      />
    </StylableSection>
  </View>
);
