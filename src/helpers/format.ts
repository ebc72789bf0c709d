import { format } from 'date-fns/format';

/** In the device's time zone. */
export const formatDate = (date: Date | number | string, pattern = 'dd MMM yyyy'): string =>
  format(new Date(date), pattern);

/** The sign alone. Whoever does not pay in pounds pays in euros. */
export const formatCurrency = (code?: string | null): string => (code === 'GBP' ? '£' : '€');
