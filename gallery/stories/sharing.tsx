import { QrCode } from 'design/qrCode/QrCode';
import { ShareButton } from 'design/share/ShareButton';

const address = 'https://www.orvo.example/help';

export const Code = () => <QrCode value={address} size={176} label="QR code for our help pages" />;

export const Share = () => (
  <ShareButton shareOptions={{ message: address }} accessibilityLabel="Share our help pages" />
);
