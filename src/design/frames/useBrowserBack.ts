/** A no-op on phones, where `useSystemBack` handles the back button. */
export function useBrowserBack(_action?: () => void) {}
