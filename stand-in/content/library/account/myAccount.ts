import { link, page } from '../../editor';

const opens = (text: string, path: string) => ({
  buttons: { '.page': { text, url: link.site(path) } },
});

export const myAccount = page('zuviz3.myAccount', ({ local }) => ({
  title: 'My Profile',
  pods: {
    '.myDetails': opens('My Details', '/myaccount/my-details'),
    '.myOrders': opens('My Orders', '/myorders'),
    '.myMessages': opens('My Messages', '/messages'),
    '.myHelpRequests': opens('My Help Requests', '/myaccount/help-requests'),
    '.myDocuments': opens('My Documents', '/mymessages/documents'),
    '.myContracts': opens('My Contracts', '/mymessages/contracts'),
    '.legalInformation': {
      sections: {
        appTermsAndConditions: {
          body: [
            `These terms are between you and ${local('Orvo UK Limited', 'Orvo Ireland Limited')}. By using My Orvo, you agree to them.`,
            '## Using the app',
            'My Orvo is free, though your network may charge for the data it uses. It’s for you and your household, so keep your sign-in to yourself.',
            '## What you buy here',
            'We show the price and any minimum term before you confirm. Each product has a contract of its own, which you’ll find in My Contracts.',
            '## When things change',
            'We update the app often, and may pause it briefly to do so. If these terms change in a way that matters, we’ll tell you 30 days ahead.',
          ],
        },
        appComplaints: {
          body: [
            '## If you’re unhappy',
            `Tell us, and we’ll try to put it right there and then. If we haven’t after ${local('eight weeks', 'ten working days')}, you can ask an independent body to decide, free of charge.`,
          ],
          buttons: {
            complaintsCodeOfPractice: [
              'Complaints Code of Practice',
              link.site('/help/articles/complaints'),
            ],
          },
        },
        iTunesTerms: {
          body: [
            '## If you got the app from the App Store',
            'These terms are with us alone. We, and not the store, are responsible for the app and for helping you with it.',
          ],
        },
        appTermsAboutInformationCollectionAndUsage: {
          body: [
            '## Your information',
            'We use your account details to run the app, and note faults so that we can fix them. Anything more is up to you: change your mind at any time in Privacy Options.',
          ],
        },
      },
    },
  },
}));

export const privacyOptions = page('zuviz3.privacyOptions.modal', {
  title: 'Privacy Options',
  pods: {
    'zuviz3.privacyOptions': {
      heading: 'Cookies and permissions',
      sub_heading: 'Network data collection',
    },
  },
});
