import { facts, rows, section } from '../blocks';
import { forCustomer, type Journey } from '../journey';
import { links } from '../links';

export const products: Journey = {
  '/hub': forCustomer(({ customer }) => ({
    title: 'Your products',
    lead: 'Everything you have with Orvo.',
    picture: 'devicesSpot',
    content: [
      facts(
        (customer.me.portfolio?.products ?? []).map((product) => [
          product?.billName ?? '',
          product?.subcopies?.[0]?.text ?? 'Included',
        ]),
      ),
      section('You might also need', rows([links.bill, links.mobileDeals, links.help])),
    ],
  })),
};
