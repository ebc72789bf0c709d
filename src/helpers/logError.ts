/** Writes to the developer's console only, not to the remote log. */
export const logError = (message: string, detail: unknown) => console.error(message, detail);
