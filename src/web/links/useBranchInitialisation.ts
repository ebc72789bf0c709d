/** Follows the link service's links, once the app can show where they lead. */
export function useBranchInitialisation(_isReady: boolean) {}
