export { decode } from '@/services/session';
export * from './lifecycle';
export * from './submissions';
