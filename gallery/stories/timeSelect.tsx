import { DisplayModes, possibleHours, possibleMinutes, TimeSelect } from 'design/timeSelect';
import { type ComponentProps, useState } from 'react';
import { View } from 'react-native';

function Field({
  time: first = { hour: 0, minute: 0 },
  ...field
}: Partial<ComponentProps<typeof TimeSelect>>) {
  const [time, setTime] = useState(first);
  return (
    <TimeSelect
      {...{ time, possibleHours, possibleMinutes }}
      modalText={{ header: 'Choose a time', button: 'Confirm' }}
      onFinished={setTime}
      {...field}
    />
  );
}

export const TimeOfDay = () => (
  <View style={{ flexDirection: 'row', gap: 16 }}>
    <Field displayMode={DisplayModes.time} time={{ hour: 7, minute: 5 }} />
    <Field displayMode={DisplayModes.time} time={{ hour: 20, minute: 0 }} isError />
  </View>
);

export const Duration = () => <Field time={{ hour: 1, minute: 5 }} />;

export const DurationInError = () => <Field isError />;

export const DurationDisabled = () => <Field isDisabled isError />;
