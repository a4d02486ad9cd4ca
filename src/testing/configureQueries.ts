// The library's entry point would load React Native before a test could replace parts of it.
import { configure } from '@testing-library/react-native/build/config';

// The default for `waitFor` and `findBy…` is one second, too short for a request on a busy machine.
configure({ asyncUtilTimeout: 15_000 });
