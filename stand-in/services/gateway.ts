import { randomUUID } from 'node:crypto';
import { expiredAccessToken } from 'developer/oauth2/expiredTokens';
import { createSchema, createYoga } from 'graphql-yoga';
import { json } from '../http';
import type { Personas } from '../personas';
import type { Persona } from '../personas/persona';
import { actions } from '../resolvers/actions';
import { bills } from '../resolvers/bills';
import type { Call } from '../resolvers/call';
import { customer } from '../resolvers/customer';
import { experimentation } from '../resolvers/experimentation';
import { highlights } from '../resolvers/highlights';
import { homeWifi } from '../resolvers/homeWifi';
import { identity } from '../resolvers/identity';
import { loyalty } from '../resolvers/loyalty';
import { mobile } from '../resolvers/mobile';
import { orders } from '../resolvers/orders';
import { personalisations } from '../resolvers/personalisations';
import { rewardClaims } from '../resolvers/rewardClaims';
import { sales } from '../resolvers/sales';
import { serviceCheck } from '../resolvers/serviceCheck';
import { gatewaySchema } from '../schemaFiles';
import type { Sessions } from '../sessions';
import { openSalesSession } from '../shop/salesSession';

const refusal = (message: string, details = {}) => ({
  data: null,
  errors: [{ message, callId: randomUUID(), sessionId: null, ...details }],
});

/**
 * The operator's GraphQL gateway, which identifies the customer by the access token. The app can
 * also use it as a stub gateway without signing in. A header then contains the id of a sample
 * customer.
 */
export function createGateway(personas: Personas, sessions: Sessions) {
  const yoga = createYoga<Call>({
    schema: createSchema<Call>({
      typeDefs: gatewaySchema,
      resolvers: [
        actions,
        bills,
        customer,
        experimentation,
        homeWifi,
        highlights,
        identity,
        loyalty,
        mobile,
        orders,
        personalisations,
        rewardClaims,
        serviceCheck,
        sales,
      ],
    }),
    graphqlEndpoint: '*',
    graphiql: false,
    landingPage: false,
    maskedErrors: false,
    // Switch the size check off, because it fails with the request streams of the component tests.
    maxRequestBodySize: false,
  });

  async function respondAs(persona: Persona | undefined, request: Request) {
    if (!persona) return json(refusal('Vantor invalid unauthenticated user call'), 401);

    const salesSessionId = openSalesSession(persona).id;
    const response = await yoga.fetch(request, { persona, salesSessionId });
    // Not "HttpOnly", because the app could not delete such a cookie in a browser when the customer
    // signs out.
    const cookie = `__Secure-orvoCEdtsid=${salesSessionId}; Path=/; Secure`;
    return json(await response.json(), response.status, {
      'set-cookie': cookie,
      // Scripts in a browser cannot read `set-cookie`, so an additional header contains the cookie.
      'x-set-cookie': cookie,
    });
  }

  return {
    respond(request: Request) {
      const token = request.headers.get('authorization')?.replace('Bearer ', '') ?? '';
      const session = sessions.find(token);
      if (session?.isExpired || token === expiredAccessToken) {
        return json(refusal('The access token has expired', { cause: { errorCodes: [401] } }));
      }
      return respondAs(session && personas.find(session.personaId), request);
    },

    respondAsStub(request: Request) {
      const chosen = personas.find(request.headers.get('x-orvo-call-id') ?? '');
      return respondAs(chosen ?? personas.list()[0], request);
    },
  };
}
