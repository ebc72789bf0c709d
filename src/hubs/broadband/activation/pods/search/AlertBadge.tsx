import { SolidAlert, ThemedIcon } from 'design/icons';

const centred = { alignSelf: 'center' } as const;

export const AlertBadge = ({ size }: { size: number }) => (
  <ThemedIcon
    Icon={SolidAlert}
    size={size}
    state="attention"
    viewStyle={centred}
    testID="solid-alert"
  />
);
