import type { InboxMessage } from 'platform/push/port';

/** Since then, a message without a token is one for everybody. */
const CUT_OFF = Date.UTC(2022, 1, 23);

export const isMessageFor = (
  userToken: string | undefined,
  { extras, sentDate }: Pick<InboxMessage, 'extras' | 'sentDate'>,
) => (extras.uaUserToken ? extras.uaUserToken === userToken : sentDate.getTime() > CUT_OFF);
