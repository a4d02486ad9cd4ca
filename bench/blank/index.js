import { registerRootComponent } from 'expo';
import { createElement } from 'react';
import { Text } from 'react-native';

// What any app on these libraries costs before it does something.
registerRootComponent(() => createElement(Text, { testID: 'SPLASH_SCREEN' }, 'Blank'));
