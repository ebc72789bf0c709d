import cardSim from 'assets/icons/card-sim.svg';
import cpu from 'assets/icons/cpu.svg';
import crown from 'assets/icons/crown.svg';
import smartphone from 'assets/icons/smartphone.svg';
import tv from 'assets/icons/tv.svg';
import wifi from 'assets/icons/wifi.svg';
import { Alert, createIcon, Help } from 'design/icons';

const LinearSim = createIcon(cardSim);

/** The icons, by the names that the gateway and the service alert use. */
const actionIcons = new Map(
  Object.entries({
    linearTv: createIcon(tv),
    linearHelp: Help,
    linearVip: createIcon(crown),
    linearWifi: createIcon(wifi),
    linearAlert: Alert,
    linearSmartphone: createIcon(smartphone),
    linearSim: LinearSim,
    linearESim: createIcon(cpu),
  }),
);

/** Returns the icon with this name, or the alert icon if the name is unknown. */
export function findActionIcon(name = '') {
  const Icon = actionIcons.get(name);
  return Icon ? { name, Icon } : { name: 'linearAlert', Icon: Alert };
}
