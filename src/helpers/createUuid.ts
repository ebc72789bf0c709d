export const createUuid = (): string => crypto.randomUUID();
