import { pod } from '../../editor';

export const forcedUpdate = pod('zuviz3.forcedUpdate', {
  heading: 'Time for an update',
  sub_heading: 'A new My Orvo is ready for you',
  body: [
    'This version can’t reach your account any more. Updating takes about a minute, and you’ll stay signed in.',
    'Your TV, broadband and mobile carry on as usual.',
  ],
  picture: 'update',
});

export const maintenanceMode = pod('zuviz3.maintenanceMode', {
  heading: 'Back soon',
  sub_heading: 'We’re giving the app a tune-up',
  body: [
    'It shouldn’t take more than an hour, so please look in again a little later.',
    'Your TV, broadband and mobile **aren’t affected**.',
  ],
  picture: 'roadworks',
});

export const highTrafficMode = pod('zuviz3.highTrafficMode', {
  heading: 'It’s rush hour',
  sub_heading: 'Lots of you are here at once',
  body: [
    'We can’t fetch your details just now. Please give it a few minutes and try again.',
    'Your TV, broadband and mobile **aren’t affected**.',
  ],
  picture: 'city',
});
