export type BooleanString = 'true' | 'false';

/** The customer's data in every experience event. */
export type UserData = {
  productHoldings: readonly { primaryProduct: BooleanString; sku: string; status: string }[];
  vipStatus: string;
  userType: 'Prospect' | 'Customer' | 'Staff';
  portfolioServices: Record<'broadband' | 'mobile' | 'zelt' | 'talk' | 'tv', BooleanString>;
};

export const initialUserData: UserData = {
  productHoldings: [],
  vipStatus: '',
  userType: 'Prospect',
  portfolioServices: {
    broadband: 'false',
    mobile: 'false',
    zelt: 'false',
    talk: 'false',
    tv: 'false',
  },
};

export const toBooleanString = (value: unknown): BooleanString =>
  value === true ? 'true' : 'false';
