// The phones' JavaScript engine has no `crypto`.
export { randomUUID as createUuid } from 'expo-crypto';
