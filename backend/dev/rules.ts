import { setTimeout as wait } from 'node:timers/promises';
import type { FastifyInstance } from 'fastify';
import { ApiError } from '../apiError';
import { parseApiUrl } from './parseApiUrl';

/**
 * Overrides the next responses for a path. With a status or a body it replaces the response;
 * without either it only delays the real response or adds headers.
 */
interface Rule {
  method: string;
  path: string;
  status?: number;
  headers?: Record<string, string>;
  body?: unknown;
  delayMs?: number;
  /** How many requests the rule applies to; by default, all until it is removed. */
  times?: number;
}

const isRule = (value: unknown): value is Rule =>
  typeof value === 'object' &&
  value !== null &&
  'method' in value &&
  typeof value.method === 'string' &&
  'path' in value &&
  typeof value.path === 'string';

/** Rules apply in the order they were added, so that a test can script a sequence of responses. */
export function applyRules(app: FastifyInstance) {
  let rules: Rule[] = [];

  const takeRule = (method: string, path: string) => {
    const rule = rules.find(it => it.method.toUpperCase() === method && it.path === path);
    if (rule?.times !== undefined) {
      rule.times -= 1;
      if (rule.times <= 0) rules = rules.filter(it => it !== rule);
    }
    return rule;
  };

  app.addHook('preHandler', async (request, reply) => {
    const rule = takeRule(request.method, parseApiUrl(request.url).path);
    if (!rule) return;
    if (rule.delayMs) await wait(rule.delayMs);
    reply.headers(rule.headers ?? {});
    if (rule.status === undefined && rule.body === undefined) return;
    return reply.status(rule.status ?? 200).send(rule.body ?? {});
  });

  app.post('/__dev/rules', async ({ body }) => {
    if (!isRule(body)) throw new ApiError(400, 'BAD_RULE', 'A rule needs a method and a path');
    rules.push(body);
    return {};
  });
  app.delete('/__dev/rules', async () => {
    rules = [];
    return {};
  });
}
