import { screen } from '@testing-library/react-native';

/** Every rendered text, in order. */
export const getTexts = () => screen.getAllByText(/./).map(text => text.children.join(''));
