import { updateIrctParamInUrl } from './updateIrctParamInUrl';

const site = 'https://www.orvo.example/shop';

test.each([
  [`${site}?irct=web--deals--cinema`, `${site}?irct=kova--nba-home--cinema`],
  [`${site}?irct=web&x=1`, `${site}?irct=kova--nba-home&x=1`],
  [`${site}?irct=`, `${site}?irct=kova--nba-home`],
  [`${site}?q=a%20b`, `${site}?q=a%20b`],
  ['moving-home?irct=web', 'moving-home?irct=web'],
])('with its own irct parameter, %s becomes %s', (url, rewritten) => {
  expect(updateIrctParamInUrl(url, 'nba-home')).toBe(rewritten);
});
