import type { InboxMessage } from 'platform/push/port';

/** After this date, a message without a token is for everybody. */
const CUT_OFF = Date.UTC(2022, 1, 23);

export const isMessageFor = (
  userToken: string | undefined,
  { extras, sentDate }: Pick<InboxMessage, 'extras' | 'sentDate'>,
) => (extras.uaUserToken ? extras.uaUserToken === userToken : sentDate.getTime() > CUT_OFF);
