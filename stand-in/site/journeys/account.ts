import { inWords } from '../../personas/dates';
import { describeAddress } from '../../personas/describeAddress';
import type { Persona } from '../../personas/persona';
import {
  downloadButton,
  facts,
  field,
  form,
  notice,
  paragraph,
  rows,
  section,
  steps,
} from '../blocks';
import { forCustomer, type Journey, redirectTo } from '../journey';
import { links } from '../links';
import { writePdf } from '../writePdf';

const details = '/myaccount/my-details';
const summary = '/mymessages/documents/contract-summary';

/** Returns each product with a contract, and when that contract ends. */
const listContracts = ({ me }: Persona) =>
  (me.portfolio?.products ?? []).flatMap((product): [string, string][] => {
    if (!product?.contract) return [];
    const { billName, contract, viewingEndDate } = product;
    const term = contract.endDate ? `Until ${inWords(contract.endDate)}` : 'Month by month';
    return [[billName ?? '', viewingEndDate ? `Ends ${inWords(viewingEndDate)}` : term]];
  });

/** The pages that "My Profile" opens, except orders, messages and help requests. */
export const account: Journey = {
  [details]: forCustomer(({ customer, url }) => {
    const contact = customer.me.personalDetails?.contact;
    return {
      title: 'Your details',
      lead: 'Keep them up to date, so we can reach you when it matters.',
      picture: 'accountSpot',
      content: [
        ...(url.searchParams.has('saved') ? [notice('Thanks, we’ve saved your details.')] : []),
        facts([
          ['Name', customer.fullName],
          ['Address', describeAddress(customer)],
        ]),
        section(
          'How we reach you',
          form(
            { to: details, submit: 'Save changes' },
            field({ name: 'email', label: 'Email', type: 'email', value: contact?.email }),
            field({ name: 'mobile', label: 'Mobile number', type: 'tel', value: contact?.mobile }),
          ),
        ),
      ],
    };
  }),

  [`POST ${details}`]: forCustomer(({ customer: { me }, form: sent }) => {
    const contact = { email: sent.get('email'), mobile: sent.get('mobile') };
    me.personalDetails = { ...me.personalDetails, contact };
    return redirectTo(`${details}?saved`);
  }),

  '/mymessages/documents': forCustomer(({ customer }) => {
    const hasAny = listContracts(customer).length > 0;
    return {
      title: 'Your documents',
      lead: hasAny ? 'Yours to download and keep.' : 'Once you order, your paperwork will be here.',
      picture: 'checklistSpot',
      content: hasAny
        ? [
            section(
              'Contract summary',
              paragraph('What you have with us and for how long, on one page.'),
              downloadButton('Download your summary', summary),
            ),
            section('Looking for a bill?', rows([links.bill])),
          ]
        : rows([links.help]),
    };
  }),

  [summary]: forCustomer(({ customer }) => {
    const title = `Contract summary for ${customer.fullName}`;
    return new Response(writePdf(title, listContracts(customer)), {
      headers: {
        'content-type': 'application/pdf',
        'content-disposition': 'attachment; filename="orvo-contract-summary.pdf"',
      },
    });
  }),

  '/mymessages/contracts': forCustomer(({ customer }) => {
    const contracts = listContracts(customer);
    return {
      title: 'Your contracts',
      lead:
        contracts.length > 0
          ? 'We’ll remind you before any of them ends.'
          : 'You have no contract with us yet.',
      picture: 'agreementSpot',
      content: [facts(contracts), section('Have a question?', rows([links.chat, links.call]))],
    };
  }),

  '/help/articles/complaints': () => ({
    title: 'How we handle complaints',
    lead: 'If we’ve let you down, we want to put it right.',
    picture: 'chatSpot',
    content: [
      steps([
        'Tell us what happened, by chat or by phone. Most things are settled on the spot.',
        'If not, a case manager takes over and keeps you posted at least once a week.',
        'If we can’t agree, we’ll give you a letter to take to an independent body, free of charge.',
      ]),
      section('Get in touch', rows([links.chat, links.call])),
    ],
  }),
};
