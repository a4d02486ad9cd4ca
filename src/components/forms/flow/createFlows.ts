/*
 * Puts a register, login or password reset flow into the store by dispatching a request for it.
 * The caller picks the flow id, which is also the key for selecting the flow later, and each
 * function adds the fields of its kind.
 */
import { getRegisterConfig } from '@/auth/flow/prepareFlow';
import type { AuthenticationProvider } from '@/config/realm';
import { getLabel } from '@/services/translations';
import { getStore } from '@/store';
import { AuthenticationActions, type FlowRequest } from '@/store/authentication/actions';
import type { Flows } from '@/store/authentication/enumerations';
import {
  getEmailField,
  getPasswordField,
  getRegisterPasswordConfirmField,
  getRegisterPasswordField,
} from '@/store/authentication/fields';
import { parseOptions } from '../fields';

type NamedProvider = Pick<AuthenticationProvider, 'name'>;

/**
 * Reads the store directly, so it also works outside a component. `void` drops the result of the
 * dispatch, so a caller has nothing to wait for.
 */
const createFlow = (request: FlowRequest) =>
  void getStore().dispatch(AuthenticationActions.createFlow(request));

/**
 * `extraFields` follows the spread and therefore replaces a list of that name in the register
 * config.
 */
export const createRegisterFlow = (provider: AuthenticationProvider, flowId: Flows) =>
  createFlow({
    provider,
    flowId,
    config: {
      ...getRegisterConfig(provider),
      extraFields: [getEmailField(), getRegisterPasswordField(), getRegisterPasswordConfirmField()],
    },
    genderOptions: parseOptions(getLabel('genderOptions')),
  });

export const createLoginFlow = ({ name }: NamedProvider, flowId: Flows) =>
  createFlow({
    flowId,
    config: {
      providerName: name,
      withPartitionsSteps: false,
      extraFields: [getEmailField(), getPasswordField()],
    },
  });

export const createResetPasswordResetFlow = ({ name }: NamedProvider, flowId: Flows) =>
  createFlow({ flowId, config: { providerName: name, extraFields: [getEmailField()] } });
