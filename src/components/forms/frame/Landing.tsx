/*
 * Places the content in a scroll view over the background and lets the fields inside find the
 * first invalid one. `showFirstError` sets a new search, the context passes it down, and the field
 * that answers it marks it done and calls `scrollTo`.
 */
import { type ReactNode, useMemo, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { useDimensions } from '@/components/contexts/DimensionContext';
import { LandingBackground } from '@/components/shell/LandingBackground';
import { getTopMarginForPlatform, isIos } from '@/services/utilities';
import { FirstErrorContext } from '../fields';
import { styles } from './styles';
import { useKeyboardScroll } from './useKeyboardScroll';

interface Props {
  /** The height of the top bar, under which nothing scrolls. */
  topBarHeight: number;
  children: ReactNode;
}

/** The sign-in background. Its content scrolls only when it does not fit above the keyboard. */
export function Landing({ topBarHeight, children }: Props) {
  const marginTop = getTopMarginForPlatform();
  const height = useDimensions().height - marginTop;
  // The scroll view begins below both: a margin of 20 and a bar of 44 give 64.
  const { scrollProps, scrollTo } = useKeyboardScroll(marginTop + topBarHeight);
  // Each search is a new object, so that the effects of the fields run again even if the errors
  // are unchanged. Its flag is mutated in place, which causes no render.
  const [search, setSearch] = useState<{ isDone: boolean }>();
  // Memoised so that other renders of this component do not update each consumer of the context.
  const firstError = useMemo(
    () => ({ search, scrollTo, showFirstError: () => setSearch({ isDone: false }) }),
    [search, scrollTo],
  );

  return (
    <View style={[styles.fill, { marginTop }]}>
      <LandingBackground style={{ height }} />
      <ScrollView
        {...scrollProps}
        alwaysBounceVertical={false}
        keyboardDismissMode={isIos() ? 'interactive' : 'none'}
        keyboardShouldPersistTaps="handled"
        style={{ marginTop: topBarHeight }}
        contentContainerStyle={styles.scrollContent}
      >
        <FirstErrorContext value={firstError}>{children}</FirstErrorContext>
      </ScrollView>
    </View>
  );
}
