/** Browsers do not reveal a screen reader, and react-native-web always claims that there is one. */
export const useScreenReader = (): boolean | undefined => undefined;
