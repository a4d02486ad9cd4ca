/*
 * Builds the port from appleStandIn, with promptForAccount to choose the account.
 */
import { promptForAccount } from '@/platform/promptForAccount';
import { appleStandIn } from './standIn';

export const appleSignIn = appleStandIn(promptForAccount('Apple'));
