const holdings = [
  'ORVO_BASIC_TV',
  'BASEPACK_VARIETY',
  'STB_GATEWAY_1_UHD',
  'ORVO_BRIO_MINI',
  'MULTISCREEN',
  'UHD',
  'HD_SUB',
  'TV_KIDS',
  'TV_BOXSETS',
  'MOV_COMP',
  'SP_COMP_ALL',
  'NETFLIX_STANDARD_WITH_ADS',
];

/** A TV customer, for an environment whose gateway has no test customers. */
export const stubbedUserProfile = {
  data: {
    me: {
      userRoles: ['customer'],
      portfolio: {
        products: holdings.map((reference) => ({ reference, status: 'ACTIVE' })),
        tv: true,
        broadband: false,
        talk: false,
        mobile: false,
        zelt: false,
      },
      billingAccount: [
        {
          type: 'triplePlay',
          accountNumber: '620000000001',
          currency: 'GBP',
          status: 'ACTIVE',
          subStatus: null,
        },
      ],
      customerDetails: {
        title: 'Ms',
        firstName: 'Tess',
        lastName: 'Tester',
        birthDate: '1985-04-12',
        phoneNumbers: [{ number: '07700900123', use: 'HOME', primary: true, type: 'MOBILE' }],
        emailAddresses: [
          {
            itemNumber: '1',
            email: 'tess.tester@example.com',
            primary: true,
            confirmed: true,
            type: 'HOME',
            status: 'VALID',
          },
        ],
        addresses: [
          {
            usage: {
              primary: true,
              defaultDelivery: true,
              validated: true,
              type: 'HOME',
              effectiveFrom: '2019-01-01',
              effectiveTo: null,
            },
            houseName: null,
            houseNumber: '1',
            street: 'Sample Street',
            town: 'London',
            locality: null,
            countryCode: 'GBR',
            postCode: 'SW1A 1AA',
          },
        ],
        customerType: { staff: false },
      },
      personalDetails: {
        firstName: 'Tess',
        contact: { mobile: '07700900123', email: 'tess.tester@example.com' },
      },
    },
    identity: {
      availableEmails: [
        { email: 'tess@example.com', type: 'ALIAS' },
        { email: 'tess.tester@example.com', type: 'CRM' },
      ],
      permissions: [
        { id: 'CAN_ACCESS_KOVA', authorised: true },
        { id: 'CAN_ACCESS_KOVA_OVERRIDE', authorised: false },
        { id: 'CAN_ACCESS_KOVA_TV_SCREEN', authorised: true },
        { id: 'CAN_ACCESS_KOVA_BB_SCREEN', authorised: true },
        { id: 'SIGN_CCA', authorised: true },
      ],
      roles: ['customer'],
    },
  },
};
