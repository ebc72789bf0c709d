import { getIosConfig } from './getIosConfig';

const picture = (name: string, url: string) => ({
  key: `zuviz3.livePerson.iosConfig.${name}`,
  asset: { url },
});

test('pictures fill their fields, the later of two wins, and the rest stay empty', () => {
  const media = [
    picture('remoteUserDefaultAvatarImage', 'old'),
    picture('remoteUserDefaultAvatarImage', 'agent'),
    picture('photoSharingOpenMenuButtonImage', 'clip'),
  ];
  expect(getIosConfig({ pods: [{ key: 'pod', media }] })).toMatchObject({
    remoteUserBubbleBackgroundColor: '#000FF5',
    remoteUserDefaultAvatarImageUrl: 'agent',
    botUserDefaultAvatarImageUrl: 'agent',
    photoSharingOpenMenuImageButtonUrl: 'clip',
    brandAvatarImageUrl: undefined,
  });
});

test('an entry without a picture fails the whole, a page without pods does not', () => {
  expect(() => getIosConfig({ pods: [{ key: 'pod', media: [{ key: 'any' }] }] })).toThrow();
  expect(getIosConfig({ pods: [] })).toMatchObject({ csatShowSurveyView: false });
});
