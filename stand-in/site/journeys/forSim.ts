import type { Sim } from '../../mobile/account';
import { findSim } from '../../mobile/sims';
import type { Persona } from '../../personas/persona';
import { facts, rows } from '../blocks';
import { forCustomer, type Page } from '../journey';
import { links } from '../links';

type SimVisit = { sim: Sim; customer: Persona; form: URLSearchParams };

/** A step about one of the customer's SIMs. The ":id" in its path is that of the SIM. */
export const forSim = (step: (visit: SimVisit) => Page | Response) =>
  forCustomer(({ customer, id, form }) => {
    const sim = findSim(customer, id);
    if (sim) return step({ sim, customer, form });
    return {
      title: 'We can’t find that SIM',
      lead: 'Choose it again in the Mobile tab, or let us help.',
      picture: 'searchSpot',
      content: rows([links.mobileHelp, links.call]),
    };
  });

export const aboutSim = ({ name, number, allowance }: Sim) =>
  facts([
    ...(name ? [['Name', name] as const] : []),
    ['Number', number],
    ['Data each month', allowance === 'unlimited' ? 'Unlimited' : `${allowance}GB`],
  ]);
