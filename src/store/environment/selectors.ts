import { getStore } from '@/store/store';

export const getEnvironment = () => getStore().getState().data.environment.env;
export const isDev = () => getEnvironment() === 'development';
