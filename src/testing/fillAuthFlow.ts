/*
 * Lets a test begin with a filled-in sign-in flow without going through its screens. The flow has
 * no steps and goes to whichever store `getStore` returns at that moment, so the test's store must
 * be created first.
 */
import type { AuthenticationProviderNames } from '@/config/realm';
import { getStore } from '@/store';
import { AuthenticationActions } from '@/store/authentication/actions';
import type { AuthenticationFieldNameEnum, Flows } from '@/store/authentication/enumerations';
import type {
  AuthenticationField,
  AuthenticationFields,
  AuthenticationFlowConfig,
} from '@/store/authentication/types';

const createField = (
  fieldName: AuthenticationFieldNameEnum,
  value: string,
): AuthenticationField => ({
  fieldName,
  value,
  fieldLabel: fieldName,
  fieldType: 'TEXT',
  required: false,
  error: false,
  isVisible: true,
});

/** Puts a sign-in flow into the store, with these values typed into its fields. */
export function fillAuthFlow(
  flowId: Flows,
  values: Partial<Record<AuthenticationFieldNameEnum, string>>,
  providerName: AuthenticationProviderNames = 'ID',
  config: Partial<AuthenticationFlowConfig> = {},
) {
  const fields: AuthenticationFields = {};
  // Declared outside the loop because a `for…in` variable cannot have a type annotation and would
  // be a plain string.
  let name: AuthenticationFieldNameEnum;
  for (name in values) fields[name] = createField(name, values[name] ?? '');
  // `config` is spread last, so a `providerName` in it wins over the parameter.
  const flow = {
    config: { providerName, ...config },
    fields,
    steps: [],
    partitions: {},
    isSubmitting: false,
  };
  getStore().dispatch(AuthenticationActions.createFlowSuccess({ [flowId]: flow }));
}
