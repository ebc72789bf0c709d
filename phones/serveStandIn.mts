// A process of its own: the phones' runtime replaces the very globals that the servers are made of.
import { serveFolder } from '../stand-in/app';
import { serve } from '../stand-in/serve';

const { origin } = await serve({ app: serveFolder('public') });
process.send?.(new URL(origin).port);
process.on('disconnect', () => process.exit());
