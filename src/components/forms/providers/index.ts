export { EmailButton, OpenIdButton, QiroButton } from './buttons';
export { LoginOption } from './LoginOption';
export { AppleButton, FacebookButton, GoogleButton } from './socialButtons';
