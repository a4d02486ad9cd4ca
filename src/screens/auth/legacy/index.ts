import { startWatchers } from '@/store';
import { formSagas } from '@/store/form/watchers';

startWatchers(formSagas);

export { ConsentCard as ConsentPopUp } from '@/components/forms/consent';
export { LoginOptions } from './LoginOptions';
export { AccountLinkContainer, LoginScreen } from './LoginScreen';
export { RegisterContainer } from './Register';
export { WelcomeContainer } from './Welcome';
