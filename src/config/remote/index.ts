export { fetchFirebase } from './fetchFirebase';
export { FirebaseConfigValue, firebaseDefaults, KovaRemoteConfig } from './KovaRemoteConfig';
export { LoadRemoteConfig } from './LoadRemoteConfig';
export { readJson } from './readJson';
