/** A no-op on phones, which have no address bar. */
export function forgetAddress() {}
