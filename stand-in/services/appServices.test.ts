import { createStandIn } from '../createStandIn';

const ask = (personaId: string, path: string, header: string) => {
  const standIn = createStandIn();
  const { accessToken } = standIn.sessions.issue(personaId);
  return standIn.respond(
    new Request(`http://operator.test/stand-in/services${path}`, {
      headers: { [header]: accessToken },
    }),
  );
};

test('the profile contains the party id of customers who have one', async () => {
  const partyOf = async (id: string) =>
    (await (await ask(id, '/api/user/profile', 'X-ORVOCESIDAT02')).json()).partyID;
  expect(await partyOf('amara')).toBe('party-amara');
  expect(await partyOf('jamie')).toBeUndefined();
});

test.each(['/api/tolvin/party_id', '/api/customer'])(
  'the address %s returns the party id, or status 404 if the customer has none',
  async (path) => {
    expect(await (await ask('niamh', path, 'IZJGRQUM43')).json()).toEqual({
      partyId: 'party-niamh',
    });

    const missing = await ask('jamie', path, 'IZJGRQUM43');
    expect(missing.status).toBe(404);
    expect(await missing.json()).toEqual({ message: 'No PartyId Found' });
  },
);

test('rejects requests without a token', async () => {
  expect((await ask('amara', '/api/customer', 'x-other')).status).toBe(401);
});
