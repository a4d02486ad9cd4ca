import { getStore } from '@/store/store';

/** The API environment in use. */
export const getEnvironment = () => getStore().getState().data.environment.env;
export const isDev = () => getEnvironment() === 'development';
