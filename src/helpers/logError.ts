/** For the developer's console only: nothing reaches the remote log. */
export const logError = (message: string, detail: unknown) => console.error(message, detail);
