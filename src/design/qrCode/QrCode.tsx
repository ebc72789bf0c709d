import { loadLater } from 'design/navigation/loadLater';
import { CSMaskWrapper } from 'design/text';
import { View } from 'react-native';

// Loaded separately, so that all screens with a QR code share one script.
const Drawing = loadLater(
  () => import('react-native-qrcode-svg'),
  () => null,
).show('default');

type Props = {
  value: string;
  size: number;
  /** Label for screen readers. Leave it out if the content around the code already describes it. */
  label?: string;
};

/** Renders a QR code. Session recordings hide it, because the code may contain a secret. */
export const QrCode = ({ value, size, label }: Props) => (
  <CSMaskWrapper isPII>
    <View
      {...(label && { accessible: true, role: 'img', 'aria-label': label })}
      style={{ alignSelf: 'center', width: size, height: size }}
    >
      <Drawing value={value} size={size} />
    </View>
  </CSMaskWrapper>
);
