import { registerRootComponent } from 'expo';
import { createElement } from 'react';
import { Text } from 'react-native';

// The baseline: what these libraries cost before any app code runs.
registerRootComponent(() => createElement(Text, { testID: 'SPLASH_SCREEN' }, 'Blank'));
