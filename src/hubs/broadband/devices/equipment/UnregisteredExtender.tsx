import { extenderDetails } from 'config/copy/homeWifi/devices';
import { Section } from 'design/press';
import { sections } from 'helpers/analyticsKeys';
import { ExtenderIcon } from '../../network/model';
import { StatusHeader } from '../../network/views';
import { ConnectPodButton } from './ConnectPodButton';

export const UnregisteredExtender = ({ serialNumber }: { serialNumber: string }) => (
  <Section name={sections.unregisteredExtenderInformation}>
    <StatusHeader icon={ExtenderIcon} status="offline" subtitle={extenderDetails.status.offline} />
    <ConnectPodButton ctaKey=".connectPod" reference={serialNumber} />
  </Section>
);
