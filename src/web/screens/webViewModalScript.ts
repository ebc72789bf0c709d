// What the tabs fetch late. They cannot name the modal's own file: as other screens draw it too, the
// bundler would give it no script of its own, and the whole web view would come before Home.
export { WebViewModal } from './WebViewModal';
