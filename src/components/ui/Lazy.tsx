import { type ComponentType, createElement, type ReactNode, useEffect, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useRealm } from '@/components/contexts/RealmContext';
import { crashReporter } from '@/platform/crashReporter';
import type { RealmTheme } from '@/services/realm';
import { getLabel } from '@/services/translations';
import type { LazyModule } from '@/utils/lazyModule';
import { Loader } from './Loader';
import { StyleMetrics } from './StyleMetrics';
import { VLKText } from './VLKText';

/** The fallback of a lazy component: a spinner, or Retry after its chunk has failed to load. */
export const LoadStatus = ({ hasFailed, retry }: { hasFailed: boolean; retry: () => void }) =>
  hasFailed ? <LoadError onRetry={retry} /> : <Loader />;

interface LoadErrorProps {
  onRetry: () => void;
  onBack?: () => void;
  fullScreen?: boolean;
}

/** Replaces content that failed to load. It avoids `Button`, which is itself in a lazy chunk. */
export function LoadError({ onRetry, onBack, fullScreen = false }: LoadErrorProps) {
  const styles = buildStyles(useRealm().theme);
  return (
    <View style={[styles.container, fullScreen && styles.fullScreen]}>
      <VLKText style={styles.text} accessibilityRole="alert">
        {getLabel('sorrySomethingWentWrong')}
      </VLKText>
      <RetryButton onPress={onRetry} />
      {onBack && <OutlineButton label={getLabel('back')} onPress={onBack} />}
    </View>
  );
}

export const RetryButton = ({ onPress }: { onPress: () => void }) => (
  <OutlineButton label={getLabel('retryButton')} onPress={onPress} />
);

function OutlineButton({ label, onPress }: { label: string; onPress: () => void }) {
  const styles = buildStyles(useRealm().theme);
  return (
    <Pressable accessibilityRole="button" onPress={onPress} style={styles.button}>
      <VLKText style={styles.text}>{label}</VLKText>
    </Pressable>
  );
}

/** Loads a module for a component. After a failure it still arrives without `retry`, but later. */
export function useLazyModule<Module>(lazy: LazyModule<Module>) {
  const [module, setModule] = useState(lazy.current);
  const [hasFailed, setHasFailed] = useState(false);

  useEffect(() => {
    if (module || hasFailed) return;
    lazy.loadInBackground().then(setModule);
    lazy.load().catch(error => {
      crashReporter.captureException(error);
      setHasFailed(true);
    });
  }, [lazy, module, hasFailed]);

  return { module, hasFailed, retry: () => setHasFailed(false) };
}

/** A component of a lazy module. Until the module has loaded it renders the fallback, or nothing. */
export const lazyComponent =
  <Module, Props extends object>(
    lazy: LazyModule<Module>,
    select: (module: Module) => ComponentType<Props>,
    renderFallback?: (state: { hasFailed: boolean; retry: () => void }, props: Props) => ReactNode,
  ) =>
  (props: Props) => {
    const { module, ...state } = useLazyModule(lazy);
    return module ? createElement(select(module), props) : renderFallback?.(state, props);
  };

const buildStyles = ({ fonts }: RealmTheme) =>
  StyleSheet.create({
    container: {
      alignItems: 'center',
      justifyContent: 'center',
      gap: StyleMetrics.GUTTER_SMALL,
      padding: StyleMetrics.PADDING,
    },
    // Overlays and the drawer have no dark background of their own.
    fullScreen: { flex: 1, backgroundColor: StyleMetrics.BLACK_COLOR },
    text: {
      color: StyleMetrics.WHITE_COLOR,
      fontFamily: fonts.secondaryName,
      fontSize: StyleMetrics.FONT_SIZE,
      textAlign: 'center',
    },
    button: {
      minWidth: 120,
      minHeight: 44,
      justifyContent: 'center',
      paddingHorizontal: StyleMetrics.PADDING,
      borderWidth: 1,
      borderRadius: 4,
      borderColor: StyleMetrics.WHITE_COLOR,
    },
  });
