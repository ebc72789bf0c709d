import { act, fireEvent, screen } from '@testing-library/react-native';
import { CmsPageVariant } from 'content/page';
import { useState } from 'react';
import { renderInApp } from 'testing/renderInApp';
import type { MarketingTileProps } from '../marketing/MarketingTile';
import { CustomerOffersCarousel } from './CustomerOffersCarousel';

const offer = (title: string): MarketingTileProps => ({
  title,
  analyticsElement: title,
  image: { uri: '/offer.webp' },
});

type Offers = MarketingTileProps[];

let replaceNews: (news: Offers) => void;

function Changing({ deals, firstNews }: { deals: Offers; firstNews: Offers }) {
  const [news, setNews] = useState(firstNews);
  replaceNews = setNews;
  return (
    <CustomerOffersCarousel marketingOffers={deals} nowTrendingOffers={news} tileWidth={300} />
  );
}

async function show(deals: Offers, firstNews: Offers) {
  const emitEvent = jest.fn();
  renderInApp(
    <CmsPageVariant cmsPageKey="zuviz3.homePage">
      <Changing {...{ deals, firstNews }} />
    </CmsPageVariant>,
    { spies: { emitEvent } },
  );
  await screen.findByText('Suggested for you');
  return {
    setNews: (news: Offers) => act(() => replaceNews(news)),
    logged: () => emitEvent.mock.calls.flatMap(([, , payload]) => payload?.message ?? []),
  };
}

const shown = () => screen.queryAllByText(/^(deal|show)$/).map(({ props }) => props.children);

test('filters by deals and new offers, and logs each render and press once', async () => {
  const onPress = jest.fn();
  const { logged, setNews } = await show([{ ...offer('deal'), onPress }], [offer('show')]);
  expect(shown()).toEqual(['deal', 'show']);

  setNews([offer('show')]);
  fireEvent.press(screen.getByRole('radio', { name: 'Deals' }));
  expect(shown()).toEqual(['deal']);
  fireEvent.press(screen.getByText('deal'));

  expect(onPress).toHaveBeenCalledTimes(1);
  expect(logged()).toEqual([
    'Customer Offers Carousel - 3 Chips rendered',
    'Customer Offers Carousel - 1 Tiles rendered',
    'Customer Offers Carousel - 1 Tiles rendered',
    "Customer Offers Carousel - Filter Chip 'deals' pressed",
    'Customer Offers Carousel - Tile deal pressed',
  ]);
});

test('a card opens the link that editors have corrected since', async () => {
  const [openWrongPage, openRightPage] = [jest.fn(), jest.fn()];
  const { setNews, logged } = await show([], [{ ...offer('show'), onPress: openWrongPage }]);
  const before = logged();
  setNews([{ ...offer('show'), onPress: openRightPage }]);
  expect(logged()).toEqual(before);

  fireEvent.press(screen.getByText('show'));
  expect(openWrongPage).not.toHaveBeenCalled();
  expect(openRightPage).toHaveBeenCalledTimes(1);
});

test('logs and omits an offer without an image, and hides the chips if one kind is left', async () => {
  const { logged } = await show([{ title: 'deal' }], [offer('show')]);
  expect(shown()).toEqual(['show']);
  expect(screen.queryByRole('radio')).toBeNull();
  expect(logged()).toContain('MarketingTileProps image uri is undefined for deal');
});

test('keeps the selected filter while it has no offers', async () => {
  const { setNews } = await show([offer('deal')], [offer('show')]);
  fireEvent.press(screen.getByRole('radio', { name: 'New' }));
  setNews([]);
  expect(shown()).toEqual([]);

  setNews([offer('show')]);
  expect(shown()).toEqual(['show']);
  expect(screen.getByRole('radio', { name: 'New' })).toBeChecked();
});
