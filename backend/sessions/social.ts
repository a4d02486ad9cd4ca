import { randomUUID } from 'node:crypto';
import type { FastifyInstance, FastifyRequest } from 'fastify';
import {
  STAND_IN_SECRET,
  type StandInAccount,
  standInAccounts,
} from '../../src/platform/standIns/accounts';
import { ApiError } from '../apiError';
import type { Accounts } from './accounts';
import { readToken } from './jwt';
import type { Sessions, User } from './sessions';

interface Services {
  accounts: Accounts;
  sessions: Sessions;
  open(user: User, provider: string, request: FastifyRequest): object;
}
