import { Dimensions } from 'react-native';
import { dimensions } from './dimensions';
import type { WindowPort } from './types';

export const appWindow: WindowPort = { ...dimensions, screen: () => Dimensions.get('screen') };
