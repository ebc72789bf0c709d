import { proxyTo } from './app';
import { serve } from './serve';

test('presents only our own pages to the development server as its own', async () => {
  const scripts = await serve({
    app: { respond: ({ headers }, outgoing) => outgoing.end(headers.origin) },
  });
  const app = await serve({ app: proxyTo(Number(new URL(scripts.origin).port)) });
  const askFrom = async (origin: string) =>
    (await fetch(app.origin, { headers: { origin } })).text();

  const heard = [await askFrom(app.origin), await askFrom('https://elsewhere.example')];
  app.close();
  scripts.close();

  expect(heard).toEqual([scripts.origin, 'https://elsewhere.example']);
});
