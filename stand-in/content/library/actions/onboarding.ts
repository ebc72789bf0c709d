import { actions, opens } from '../../editor';

export const onboarding = actions({
  legacyOnboard: ['Finish setting up your account', opens.inApp('/onboard/legacy')],
  tempZeltOnboard: ['Verify your email address', opens.inApp('/onboard/zelt')],
});
