// Every screen that checks a form is loaded through this file. In scripts of their own they would
// share the validation library, and what late scripts share is fetched before the first hub.

export { ManageWifiScreen } from '../../settings/credentials/edit/ManageWifiScreen';
export { DeviceRenameModal } from '../screens/renameDevice/DeviceRenameModal';
