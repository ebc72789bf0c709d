import { media } from '../../editor';

export const icon = media({ 'zuviz3.billIcon': 'billIcon' });
