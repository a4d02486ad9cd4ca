export { AuthenticationFlow } from './AuthenticationFlow';
export { createLoginFlow, createRegisterFlow, createResetPasswordResetFlow } from './createFlows';
