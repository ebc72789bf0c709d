// The tabs load this file on demand instead of `WebViewModal.tsx`. Other screens import that file
// directly, so the bundler would not split it off, and the whole web view would load before Home.
export { WebViewModal } from './WebViewModal';
