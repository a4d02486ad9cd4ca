import { appleStandIn } from '@/platform/standIns/appleSignIn';
import { askForAccount } from '@/platform/standIns/askForAccount';

export const appleSignIn = appleStandIn(askForAccount('Apple'));
