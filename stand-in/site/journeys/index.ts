import type { Journey } from '../journey';
import { bill } from './bill';
import { help } from './help';
import { helpArticles } from './helpArticles';
import { linkAccount } from './linkAccount';
import { onboarding } from './onboarding';
import { otherHosts } from './otherHosts';
import { shop } from './shop';

/** All that can be done on the site. Each journey is a table of its steps. */
export const journeys: readonly Journey[] = [
  help,
  helpArticles,
  bill,
  shop,
  onboarding,
  linkAccount,
  otherHosts,
];
