import { appleStandIn } from '@/platform/standIns/appleSignIn';
import { promptForAccount } from '@/platform/standIns/promptForAccount';

export const appleSignIn = appleStandIn(promptForAccount('Apple'));
