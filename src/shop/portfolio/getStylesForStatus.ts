import type { TagVariant } from 'design/tag/Tag';
import { theme } from 'design/theme';

type StatusStyles = { colour: string; variant: TagVariant };

const fine: StatusStyles = { colour: theme.colors.positive, variant: 'positive' };
const ending: StatusStyles = { colour: theme.colors.negative, variant: 'urgent' };
// The brand's own orange is too pale for words.
const waiting: StatusStyles = { colour: theme.colors.attentionDark, variant: 'promotional' };

const byStatus = new Map([
  ['REMOVING', ending],
  ['PENDING_CANCEL', ending],
  ['AWAITING_ACTIVATION', waiting],
]);

/** How the status of one of the customer's products is coloured, as a line and as a tag. */
export const getStylesForStatus = (status = '') => byStatus.get(status) ?? fine;
