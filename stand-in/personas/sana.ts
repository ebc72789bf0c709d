import { persona } from './persona';

export const sana = () =>
  persona({
    about: 'Has just registered: no product, and not linked yet',
    name: { title: 'Ms', first: 'Sana', last: 'Qureshi' },
    birthDate: '1996-05-17',
    mobileNumber: '07700900642',
    address: {
      houseNumber: '14',
      street: 'Weavers Row',
      town: 'Leicester',
      countryCode: 'GBR',
      postCode: 'LE2 1TN',
    },
    customerNumber: '80527341',
    isGuest: true,
    experiments: { kova_11324_rag_status_guidance_tile: 'red' },
    products: [],
  });
