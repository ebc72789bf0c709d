// Loaded by every page of the site. Sends messages to the app, and provides the visitor's consents.
(() => {
  const TIME_TO_READ = 1200;
  const TIME_TO_CLOSE = 500;
  const { publishes, thenGoesTo } = document.currentScript.dataset;
  const subscribers = [];

  const PubSub = {
    subscribe: (topic, handler) => subscribers.push({ topic, handler }),
    publish(topic, data) {
      for (const one of subscribers) if (one.topic === topic) one.handler(topic, data);
    },
  };
  window.PubSub = PubSub;

  const consents = { getTCData: { gdprApplies: true }, getCustomVendorConsents: { grants: {} } };
  window.__tcfapi = (command, _version, answer) => answer(consents[command], command in consents);

  const appListens = new Promise((resolve) => {
    PubSub.subscribe('dotcom', (_, { tag }) => tag === 'orvo.hook.web.page.is.ready' && resolve());
  });
  const tellApp = (message) =>
    appListens.then(() => PubSub.publish('vedezozaz', JSON.parse(message)));

  addEventListener('click', (event) => {
    const pressed = event.target.closest('a, button');
    if (!pressed?.dataset.publishes) return;
    tellApp(pressed.dataset.publishes);
    if (!pressed.href) return;
    // Only some screens of the app close the page on this message. The others follow the link.
    event.preventDefault();
    setTimeout(() => location.assign(pressed.href), TIME_TO_CLOSE);
  });

  addEventListener('submit', async (event) => {
    const form = event.target;
    const { isQuiet, publishes: message } = form.dataset;
    if (!isQuiet) return;
    event.preventDefault();
    const [button, failure] = [form.querySelector('button'), form.querySelector('[role=alert]')];
    button.disabled = true;
    const body = new URLSearchParams(new FormData(form));
    const answer = await fetch(form.action, { method: 'POST', body }).catch(() => undefined);
    if (answer?.ok) return message ? tellApp(message) : location.replace(answer.url);
    failure.hidden = false;
    button.disabled = false;
  });

  // After "Back", Safari shows the page as the customer left it. The site would not accept its forms
  // again.
  addEventListener('pageshow', ({ persisted }) => persisted && location.reload());

  const told = publishes ? tellApp(publishes) : Promise.resolve();
  if (thenGoesTo) told.then(() => setTimeout(() => location.replace(thenGoesTo), TIME_TO_READ));
})();
