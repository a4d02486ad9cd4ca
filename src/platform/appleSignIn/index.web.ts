import { appleStandIn } from '../standIns/appleSignIn';
import { askForAccount } from '../standIns/askForAccount';

export const appleSignIn = appleStandIn(askForAccount('Apple'));
