import { switchOn } from './phoneWithKits';

function start() {
  const { native, emit } = switchOn();
  const { personalisation }: typeof import('platform/personalisation/kit') =
    require('platform/personalisation/kit');
  return { ...native, emit, personalisation };
}

const hero = { name: 'hero', defaultContent: 'none', profileParameters: { seen: 'true' } };
const offer = { name: 'offer', defaultContent: 'none' };

test('requests all locations in one call, and returns them in the requested order', async () => {
  const { personalisation, AEPTarget } = start();
  AEPTarget.retrieveLocationContent.mockImplementationOnce((requests) => {
    for (const request of [...requests].reverse()) {
      AEPTarget.answer(request, null, `best ${request.name}`);
    }
  });

  expect(await personalisation.retrieve([hero, offer])).toEqual(['best hero', 'best offer']);
  expect(AEPTarget.retrieveLocationContent.mock.calls[0]?.[0]).toMatchObject([
    { name: 'hero', targetParameters: { profileParameters: { seen: 'true' } } },
    { name: 'offer', defaultContent: 'none' },
  ]);

  AEPTarget.retrieveLocationContent.mockImplementationOnce(([, second]) => {
    if (second) AEPTarget.answer(second, new Error('Refused'));
  });
  await expect(personalisation.retrieve([hero, offer])).rejects.toThrow('Refused');
});

test('a new customer id waits for the request in flight, but at most five seconds', async () => {
  const { personalisation, AEPTarget } = start();
  jest.useFakeTimers();
  AEPTarget.retrieveLocationContent.mockImplementationOnce(() => {});

  personalisation.setCustomerId('amara');
  const silent = personalisation.retrieve([hero]).catch(String);
  personalisation.setCustomerId('owen');
  const next = personalisation.retrieve([offer]);

  await jest.advanceTimersByTimeAsync(4999);
  expect(AEPTarget.setThirdPartyId.mock.calls).toEqual([['amara']]);
  expect(AEPTarget.retrieveLocationContent).toHaveBeenCalledTimes(1);

  await jest.advanceTimersByTimeAsync(1);
  expect(await silent).toContain('No answer');
  expect(await next).toEqual(['none']);
  expect(AEPTarget.setThirdPartyId).toHaveBeenLastCalledWith('owen');
});

test('reports offers with the kit’s own data, until the listener unsubscribes', () => {
  const { personalisation, AEPOptimize, emit } = start();
  const items = [{ id: 'offer-1', data: { content: 'Cinema' } }];
  const update = { hero: { id: 'proposition-1', scope: 'hero', scopeDetails: { a: 1 }, items } };
  const contents: string[] = [];
  const stop = personalisation.subscribeToPropositions((propositions) => {
    for (const proposition of propositions) {
      for (const item of proposition.items) {
        contents.push(item.content);
        personalisation.reportOfferDisplayed(proposition, item);
      }
    }
  });

  personalisation.updatePropositions(['hero']);
  emit('onPropositionsUpdate', update);
  stop();
  emit('onPropositionsUpdate', update);

  expect(AEPOptimize.updatePropositions.mock.calls[0][0]).toEqual(['hero']);
  expect(contents).toEqual(['Cinema']);
  expect(AEPOptimize.offerDisplayed.mock.calls).toEqual([['offer-1', update.hero]]);
});
