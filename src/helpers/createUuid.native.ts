// Hermes has no `crypto`.
export { randomUUID as createUuid } from 'expo-crypto';
