import { isAndroid, settle, switchOn } from './phoneWithKits';

const setup = { address: 'smdp.test', matchingId: 'A-1', confirmationCode: '1234' };
const activationCode = '1$smdp.test$A-1$$1';
const error = { code: '2', message: "Can't add an Esim subscription" };

function start() {
  const service = switchOn().native.SimCardsManager;
  const { eSimInstaller }: typeof import('platform/esim/kit') = require('platform/esim/kit');
  const listener = jest.fn();
  const stop = eSimInstaller.subscribe(listener);
  const install = () =>
    isAndroid
      ? eSimInstaller.downloadESimProfile(activationCode, true)
      : eSimInstaller.setupESim(setup);
  return { service, eSimInstaller, install, listener, stop };
}

const succeeds = async () => true;
const fails = () => Promise.reject(Object.assign(new Error(), error));

test.each<[string, () => Promise<boolean>, object]>(
  isAndroid
    ? [
        ['success', succeeds, { name: 'ON_ESIM_DOWNLOAD_SUCCESS' }],
        ['failure', fails, { name: 'ON_ESIM_DOWNLOAD_ERROR', error }],
      ]
    : [
        ['success', succeeds, { name: 'ON_ESIM_SETUP_SUCCESS' }],
        ['failure', fails, { name: 'ON_ESIM_SETUP_ERROR', error }],
        ['cancellation', async () => false, { name: 'ON_ESIM_SETUP_CANCEL' }],
      ],
)('reports a %s once, and only to current listeners', async (_, outcome, event) => {
  const { service, install, listener, stop } = start();
  service.setupEsim.mockImplementation(outcome);

  await install().then(settle);
  stop();
  await install().then(settle);

  expect(listener.mock.calls).toEqual([[event]]);
});

test('the call resolves without waiting for the end of the installation', async () => {
  const { service, install, listener } = start();
  service.setupEsim.mockReturnValue(new Promise(() => {}));

  await install();

  expect(service.setupEsim).toHaveBeenCalledWith(
    isAndroid ? { address: '', confirmationCode: activationCode } : setup,
  );
  expect(listener).not.toHaveBeenCalled();
});

test('reports what the phone supports: Android asks for the confirmation code itself', async () => {
  const { service, eSimInstaller } = start();
  service.isEsimSupported.mockResolvedValue(false);

  expect(await eSimInstaller.isESimSupported()).toBe(false);
  expect(eSimInstaller.getPhone()).toMatchObject(
    isAndroid ? { os: 'android', passesConfirmationCode: false } : { os: 'ios' },
  );
});
