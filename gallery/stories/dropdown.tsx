import { Dropdown } from 'design/dropdown';
import { noop } from 'helpers/values';

const toItems = (...texts: string[]) => texts.map((text) => ({ text }));
const protocols = toItems('TCP', 'UDP', 'TCP and UDP');
const devices = toItems(
  'Bedroom TV',
  'Games console',
  'Kitchen tablet',
  'Printer',
  'Study computer',
  'The very old laptop that lives under the stairs',
  'Work laptop',
);

export const NothingChosen = () => <Dropdown label="Device" items={devices} onPress={noop} />;

export const Chosen = () => (
  <Dropdown label="Protocol" placeholder="" items={protocols} initialValue={1} onPress={noop} />
);

export const LongText = () => (
  <Dropdown label="Device" items={devices} initialValue={5} onPress={noop} />
);

export const InError = () => (
  <Dropdown label="Device" alwaysShowLabel error items={devices} onPress={noop} />
);

export const Disabled = () => (
  <Dropdown label="Protocol" items={protocols} initialValue={0} disabled onPress={noop} />
);
