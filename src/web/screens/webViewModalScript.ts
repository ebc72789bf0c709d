// The tabs load this file on demand instead of the modal's own. Other screens import the modal
// directly, so the bundler would not split it off, and the whole web view would load before Home.
export { WebViewModal } from './WebViewModal';
