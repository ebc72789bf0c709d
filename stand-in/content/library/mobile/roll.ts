import { page } from '../../editor';

export const rollData = page('zuviz3.mobile.stashpotRollData.modal', {
  title: 'Your Stashpot',
  pods: {
    '.rollData': {
      heading: 'Which SIM needs more data?',
      buttons: { viewStashpotActivity: 'View Stashpot activity' },
      sections: {
        stashImageSection: { picture: 'stashpot', sub_heading: 'saved' },
        rollDataSection: {
          heading: 'How much?',
          buttons: {
            rollData: { text: 'Roll %%amountToRoll%% to %%simFriendlyName%%', active: 'Rolling' },
          },
        },
        rollSuccess: {
          body: 'Done! **%%simFriendlyName%%** has an extra **%%amountToRoll%%**, ready to use now.',
          buttons: { rollMoreData: 'Roll more data' },
        },
        rollFailed: {
          body: 'Sorry, we couldn’t confirm that roll. Check your balance above before you try again.',
          buttons: { resetToTryAgain: 'Try again' },
        },
        rollRestricted: {
          body: 'You can roll data once you’ve saved **1GB**. Whatever you don’t use this month will land here.',
        },
      },
    },
  },
});
