import { nameEnumMember } from './nameEnumMember';

test.each([
  ['IS_PENDING_CANCEL', 'IsPendingCancel'],
  ['triplePlay', 'TriplePlay'],
  ['eSIM', 'ESim'],
  ['ZELTInstall', 'ZeltInstall'],
  ['WPA3_T', 'Wpa3T'],
  ['GHZ_2_4', 'Ghz_2_4'],
  ['DOWNTIME_AVATAR_1', 'DowntimeAvatar_1'],
  ['DTV', 'DTV'],
  ['DTV_PRIMARY', 'DtvPrimary'],
  ['dtv', 'Dtv'],
  ['MY_ORVO_APP', 'VeDezoZaz'],
])('the value "%s" gets the name %s', (value, name) => {
  expect(nameEnumMember(value)).toBe(name);
});
