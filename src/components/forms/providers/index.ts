export { LOGIN_OPTIONS_HEIGHT, LoginOption } from './LoginOption';
export { EmailOption, OpenIdOption, QiroOption } from './options';
export { AppleOption, FacebookOption, GoogleOption } from './socialOptions';
