export {
  addBreadcrumb,
  captureException,
  captureMessage,
  init,
  setTag,
  setUser,
} from '@sentry/browser';
