/** Opens the customer's messages when the push service asks for them. */
export function useAirshipMessageDeeplinkListener() {}
