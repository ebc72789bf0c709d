import { getIosConfig } from './getIosConfig';

const picture = (name: string, url: string) => ({
  key: `zuviz3.livePerson.iosConfig.${name}`,
  asset: { url },
});

test('sets each picture’s field, uses the later of two pictures, and leaves the others undefined', () => {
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

test('throws if an entry has no picture, but not if the page has no pods', () => {
  expect(() => getIosConfig({ pods: [{ key: 'pod', media: [{ key: 'any' }] }] })).toThrow();
  expect(getIosConfig({ pods: [] })).toMatchObject({ csatShowSurveyView: false });
});
