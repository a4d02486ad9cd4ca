// The frame of both sign-in generations, and the pieces of its header and footer.
export { AuthFrame } from './AuthFrame';
export { AuthHeader, AuthText, WelcomeText } from './AuthHeader';
export {
  CancelLink,
  FooterDivider,
  ForgotPasswordLink,
  LoginLink,
  MainButton,
  SignUpLink,
} from './footer';
