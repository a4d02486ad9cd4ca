export { LOGIN_OPTIONS_HEIGHT, LoginOption } from './LoginOption';
export { EmailOption, OpenIdOption, QiroOption } from './options';
export {
  AppleButton,
  AppleOption,
  FacebookButton,
  FacebookOption,
  GoogleButton,
  GoogleOption,
} from './socialOptions';
