// This runs in its own process, because the phones' runtime replaces globals that the servers need.
import { serveFolder } from '../stand-in/app';
import { serve } from '../stand-in/serve';

const { origin } = await serve({ app: serveFolder('public') });
process.send?.(new URL(origin).port);
process.on('disconnect', () => process.exit());
