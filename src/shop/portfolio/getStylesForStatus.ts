import type { TagVariant } from 'design/tag/Tag';
import { theme } from 'design/theme';

type StatusStyles = { colour: string; variant: TagVariant };

const active: StatusStyles = { colour: theme.colors.positive, variant: 'positive' };
const ending: StatusStyles = { colour: theme.colors.negative, variant: 'urgent' };
// The brand's orange has too little contrast for text.
const waiting: StatusStyles = { colour: theme.colors.attentionDark, variant: 'promotional' };

const byStatus = new Map([
  ['REMOVING', ending],
  ['PENDING_CANCEL', ending],
  ['AWAITING_ACTIVATION', waiting],
]);

/** Returns the text colour and the tag variant for a product's status. */
export const getStylesForStatus = (status = '') => byStatus.get(status) ?? active;
