import { createHash } from 'node:crypto';
import { buildSettings } from 'platform/buildSettings';
import { createStandIn } from '../../../../stand-in/createStandIn';
import { here } from '../../../../stand-in/site/addresses';
import { generateWebUrl, type LinkFacts } from './stretchLink';

const member: LinkFacts = {
  mappings: [
    { category: 'comp', path: 'competitions' },
    { category: 'sport', path: 'sport' },
    { category: 'Music', path: 'never' },
  ],
  category: 'COMPETITION',
  partyId: '12345',
  tierCode: '200',
};

function signed(path: string, band: string, category: string) {
  const text = `stand-in$12345$20260305$${band}$${category}`;
  const checksum = createHash('sha256').update(text).digest('hex');
  return `https://vip.stretch.example/orvo/${path}/12345/${band}/${checksum}`;
}
const usual = signed('competitions', 'B', 'comp');

test.each<[Partial<LinkFacts>, string | undefined]>([
  [{}, usual],
  [{ category: 'Sports', tierCode: '300' }, signed('sport', 'C', 'sport')],
  [{ tierCode: '400' }, signed('competitions', 'D', 'comp')],
  [{ tierCode: '500' }, signed('competitions', 'A', 'comp')],
  [{ tierCode: undefined }, signed('competitions', 'A', 'comp')],
  [{ category: 'Music' }, undefined],
  [{ promoId: 'P7', trackingId: 'a b&c' }, `${usual}/P7?trackid=a%20b%26c`],
  [{ promoId: '../../admin?x#y', trackingId: '' }, `${usual}/..%2F..%2Fadmin%3Fx%23y`],
  [{ promoId: '%2e%2e' }, `${usual}/%252e%252e`],
  [{ promoId: '..' }, usual],
  [{ promoId: '.' }, usual],
])('creates the right link for %j', async (facts, link) => {
  expect(await generateWebUrl({ ...member, ...facts }, new Date(2026, 2, 5, 23, 59))).toBe(link);
});

test('throws an error in a build without the shared key', async () => {
  const key = jest.replaceProperty(buildSettings, 'STRETCH_CHECKSUM_KEY', '');
  await expect(generateWebUrl(member)).rejects.toThrow('STRETCH_CHECKSUM_KEY');
  key.restore();
});

test('the partner accepts today’s link, but neither an old one nor one with a changed band', async () => {
  const { respond } = createStandIn();
  const visit = async (link = '') =>
    (await respond(new Request(`http://here${here(link)}`))).text();
  const link = await generateWebUrl(member);

  expect(await visit(link)).toContain('Try your luck');
  expect(await visit(link?.replace('/B/', '/D/'))).toContain('This link doesn’t work');
  expect(await visit(usual)).toContain('This link doesn’t work');
});
