import type { InboxMessage } from 'platform/push/port';

/** A message without a user token is for everybody if it was sent after this date. */
const CUT_OFF = Date.UTC(2022, 1, 23);

export const isMessageFor = (
  userToken: string | undefined,
  { extras, sentDate }: Pick<InboxMessage, 'extras' | 'sentDate'>,
) => (extras.uaUserToken ? extras.uaUserToken === userToken : sentDate.getTime() > CUT_OFF);
