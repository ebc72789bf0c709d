import { isAxiosError } from 'axios';
import { errors } from 'config/copy/errors';
import * as texts from 'config/copy/signIn';
import { KovaRemoteConfig } from 'config/remote';
import { getAdobeMc } from 'core/dataLayer/visitor';
import { incrementCustomerNumber } from 'core/session/currentSignIn';
import { resumeSession } from 'core/session/endedSession';
import { OAuth2DataLayerLocations } from 'core/session/locations';
import { setAuth } from 'core/store/authSlice';
import { setUser } from 'core/store/userSlice';
import { elements, hubs } from 'helpers/analyticsKeys';
import { createUuid } from 'helpers/createUuid';
import { convertErrorToString, describeFailure } from 'helpers/describeFailure';
import { EN_GB } from 'helpers/locales';
import { isDefined } from 'helpers/values';
import { within } from 'helpers/within';
import { signIn } from 'platform/signIn';
import { getLocaleFromUserProfile, getTokensFromOAuth2Code } from './appServices';
import { authorisation } from './authorisation';
import { getCleanUpSteps, resetPreviousCustomer, runAll } from './cleanUp';
import { alertRelevantOAuth2LoginError } from './loginErrors';
import { revokeNowOrLater } from './revoke';
import { emitAuthError, emitAuthEvent, type SessionTools } from './tools';

const location = OAuth2DataLayerLocations.Login;
const ANALYTICS_TIMEOUT = 2000;

/**
 * Returns the parameter that links this visit to the visit on the provider's page in analytics. If
 * analytics is slow, sign-in continues without it.
 */
async function getVisitor(): Promise<Record<string, string>> {
  if (!KovaRemoteConfig.FEATURE_FLAG_SEND_ADOBE_MC_TO_OAUTH_LOGIN) return {};
  try {
    return { adobe_mc: await within(ANALYTICS_TIMEOUT, getAdobeMc()) };
  } catch {
    return {};
  }
}

/** The app services explain a rejected sign-in in the response body. */
function describeLoginFailure(failure: unknown) {
  const explanation = isAxiosError(failure) && failure.response?.data?.custom?.message;
  return {
    ...describeFailure(failure),
    ...(explanation && { message: convertErrorToString(explanation) }),
  };
}

export async function login(tools: SessionTools, redirect?: string): Promise<void> {
  const { dataLayer: traceUtilities } = tools.getServices();
  let refreshToken: string | undefined;
  try {
    const oAuth2Tokens = await signIn.authorise(authorisation, getVisitor(), redirect);
    const { accessToken } = oAuth2Tokens;
    refreshToken = oAuth2Tokens.refreshToken;

    const tokens = await getTokensFromOAuth2Code({ accessToken, traceUtilities });
    emitAuthEvent(tools, location, 'Profile Endpoint Successful', {
      isPartyIdPresent: isDefined(tokens.partyID),
      customerTrackingId: tokens.profile?.tracking_id,
    });
    const locale = await getLocaleFromUserProfile({ authToken: accessToken, traceUtilities });
    await runAll(getCleanUpSteps(tools));
    tools.getServices().analytics.trackLogin(elements.login, locale === EN_GB ? 'gb' : 'roi');

    incrementCustomerNumber();
    resumeSession();
    resetPreviousCustomer(tools, tokens.profile?.tracking_id);
    tools.store.dispatch(setAuth({ tokens, oAuth2Tokens }));
    // Store the tokens before the customer counts as signed in, in case the page is reloaded now.
    await runAll([tools.save]);
    tools.store.dispatch(setUser({ isAuthenticated: true, signInId: createUuid(), locale }));
    tools.save();
    emitAuthEvent(tools, location, 'Success');
  } catch (failure) {
    alertRelevantOAuth2LoginError(failure);
    tools.getServices().analytics.trackError(hubs.onboarding, texts.login, errors.login.generic);
    emitAuthError(tools, location, { error: describeLoginFailure(failure) });
    if (refreshToken) await revokeNowOrLater(tools, refreshToken);
  }
}
