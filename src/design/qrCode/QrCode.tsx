import { loadLater } from 'design/navigation/loadLater';
import { CSMaskWrapper } from 'design/text';
import { View } from 'react-native';

// A script of its own, however many screens come to show a code.
const Drawing = loadLater(
  () => import('react-native-qrcode-svg'),
  () => null,
).show('default');

type Props = {
  value: string;
  size: number;
  /** Left out where what stands around the code speaks for it. */
  label?: string;
};

/** A code to scan. What it holds is taken to be a secret, and kept out of session recordings. */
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
