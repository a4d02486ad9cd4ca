import { createContext, memo, type ReactNode, use } from 'react';
import { View } from 'react-native';

interface Props {
  direction?: 'ltr' | 'rtl';
  language?: string;
  backgroundColor?: string;
  children: ReactNode;
}

// A view with `dir` provides a new locale context on every render, which re-renders every view
// below it. The children therefore bypass the frame, which renders only when its own props change.
const ChildrenContext = createContext<ReactNode>(null);
const Children = () => use(ChildrenContext);

export const AppFrame = ({ children, ...props }: Props) => (
  <ChildrenContext value={children}>
    <Frame {...props} />
  </ChildrenContext>
);

const Frame = memo(function Frame({
  direction = 'ltr',
  language,
  backgroundColor,
}: Omit<Props, 'children'>) {
  // These props exist only in react-native-web, where `dir` resolves start and end styles.
  const attributes = { dir: direction, lang: language };
  return (
    <View {...attributes} style={{ flex: 1, backgroundColor }}>
      <Children />
    </View>
  );
});
