import { startWatchers } from '@/store';
import { FormSagas } from '@/store/legacyForm/watchers';

startWatchers(FormSagas);

export { ConsentCard as ConsentPopUp } from '@/components/forms/ConsentCard';
export { PasswordResetConfirmScreen, RegisterConfirmScreen } from './confirmations';
export { LoginOptions } from './LoginOptions';
export { AccountLinkContainer, LoginScreen } from './LoginScreen';
export { OpenIdBrowserLogin } from './OpenIdBrowserLogin';
export { PasswordResetScreen } from './PasswordReset';
export { RegisterContainer } from './Register';
export { WelcomeContainer } from './Welcome';
