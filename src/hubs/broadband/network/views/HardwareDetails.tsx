import { hardwareDetails as labels } from 'config/copy/homeWifi/devices';
import { ExpandingCard } from 'design/cards';
import { elements } from 'helpers/analyticsKeys';
import { decodeCorvUnicodeString } from 'helpers/text';
import { DetailRow } from './DetailRow';

type Detail = keyof typeof labels;

const rows: readonly { detail: Detail; isPII?: boolean }[] = [
  { detail: 'serialNumber' },
  { detail: 'hostname', isPII: true },
  { detail: 'brand' },
  { detail: 'model' },
  { detail: 'operatingSystem' },
  { detail: 'deviceType' },
  { detail: 'connectionType' },
  { detail: 'connectionPoint', isPII: true },
  { detail: 'macAddress', isPII: true },
  { detail: 'vendor' },
  { detail: 'hardwareVersion' },
  { detail: 'modelName' },
  { detail: 'ipAddress', isPII: true },
  { detail: 'firmware' },
];

type Props = Partial<Record<Detail, string | null>> & {
  title?: string;
  initialState?: 'expanded' | 'collapsed';
};

/**
 * Renders the known details of a device, pod or hub. Decodes the values, so pass them as the
 * platform sends them.
 */
export const HardwareDetails = ({ title = '', initialState = 'expanded', ...values }: Props) => (
  <ExpandingCard
    title={title}
    titleType="informationTitle"
    chevronState="iconPrimary"
    state={initialState}
    shadow={false}
    noPadding
    analyticsElement={elements.hardwareDetails}
    testID="hardware-details"
  >
    {rows.map(({ detail, isPII }) => {
      const value = decodeCorvUnicodeString(values[detail]);
      if (!value) return null;
      return <DetailRow key={detail} title={labels[detail]} description={value} isPII={isPII} />;
    })}
  </ExpandingCard>
);
