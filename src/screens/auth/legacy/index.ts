import { startWatchers } from '@/store';
import { formSagas } from '@/store/form/watchers';

startWatchers(formSagas);

export { ConsentCard as ConsentPopUp } from '@/components/forms/consent';
export { PasswordResetConfirmScreen, RegisterConfirmScreen } from './confirmations';
export { LoginOptions } from './LoginOptions';
export { AccountLinkContainer, LoginScreen } from './LoginScreen';
export { OpenIdBrowserLogin } from './OpenIdBrowserLogin';
export { PasswordResetScreen } from './PasswordReset';
export { RegisterContainer } from './Register';
export { WelcomeContainer } from './Welcome';
