import { act, screen, waitFor } from '@testing-library/react-native';
import { useState } from 'react';
import { Text } from 'react-native';
import { formatTilesWithPrefix } from 'telemetry/analytics/tiles';
import { renderInApp } from 'testing/renderInApp';
import type { Offers } from './useFetchOffers';
import { useOffers } from './useOffers';

let sell: (...references: string[]) => void;

/** Lists the titles of the offers. The first ones are from an earlier visit. */
function OfferList() {
  const [references, setReferences] = useState(['UHD']);
  const [isEnabled, setIsEnabled] = useState(false);
  sell = (...next) => {
    setReferences(next);
    setIsEnabled(true);
  };
  const products = references.map((reference) => ({ reference }));
  const query = { data: { sales: { catalogue: { products } } }, isEnabled, isFetching: false };
  const { isLoading, offersCarouselData } = useOffers(false, query as Offers);
  return <Text>{isLoading ? 'Loading' : offersCarouselData.map(({ title }) => title).join()}</Text>;
}

test('offers stay while the content of new ones loads, and are reported together with them', async () => {
  const reports: string[][] = [];
  const { standIn } = renderInApp(<OfferList />, {
    spies: {
      trackHub: (_hub, name, data) =>
        void reports.push(Object.values(formatTilesWithPrefix(name, data?.tiles))),
    },
  });
  await screen.findByText('Ultra HD');

  standIn.faults.set('content', { delay: 200 });
  act(() => sell('UHD', 'MOV_COMP'));
  expect(screen.getByText('Ultra HD')).toBeTruthy();
  await screen.findByText('Ultra HD,Orvo Cinema');
  await waitFor(() => expect(reports).toHaveLength(1));
  expect(reports[0]).toEqual(
    expect.arrayContaining([
      expect.stringContaining('ultra-hd'),
      expect.stringContaining('cinema'),
    ]),
  );

  act(() => sell('MOV_COMP', 'AMP_HAYU'));
  expect(screen.getByText('Orvo Cinema')).toBeTruthy();
});
