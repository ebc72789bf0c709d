// The tabs load this file on demand. They cannot load `WebViewModal.tsx` on demand, because other
// screens import it directly. The bundler would then not split it off, and the whole web view would
// load before the home screen.
export { WebViewModal } from './WebViewModal';
