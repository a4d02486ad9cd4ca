/*
 * Takes the policy text for the current language and the agreed flag from the store, and requests
 * the text on mount if it is needed. The banner stays hidden until there is text and the Markdown
 * module has loaded or failed to load. Pressing its button sets `cookiePolicyAgreed`, and the
 * selector then makes the outer component render nothing. No local state records the agreement;
 * the store alone decides.
 */
import { useEffect } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { tint } from '@/assets/colours';
import { useRealm } from '@/components/contexts/RealmContext';
import { useAnimation } from '@/components/hooks/useAnimation';
import { Icon } from '@/components/ui/Icon';
import { useLazyModule } from '@/components/ui/Lazy';
import { StyleMetrics } from '@/components/ui/StyleMetrics';
import { Touchable } from '@/components/ui/Touchable';
import type { RealmTheme } from '@/services/realm';
import { getLabel } from '@/services/translations';
import type { RootState } from '@/store';
import { useAppDispatch, useAppSelector } from '@/store/hooks';
import { SessionActions } from '@/store/session/slice';
import { TextActions, TextSelector } from '@/store/text/slice';
import { Markdown, markdownModule } from '../Markdown';

/**
 * The request and the selector both use this key, so fetched text is found again under the same
 * name.
 */
const TEXT_KEY = 'cookieBannerText';
/**
 * The lookup includes the current language, so the banner follows the text stored for that
 * language.
 */
const getText = (state: RootState) =>
  TextSelector.getTextByKey(state, state.services.language.setLanguage, TEXT_KEY);
const getIsAgreed = (state: RootState) => state.services.session.cookiePolicyAgreed;

interface Props {
  componentId: string;
  style?: StyleProp<ViewStyle>;
}

/** Shows the cookie policy until the user has agreed to it. */
export function CookieNotification(props: Props) {
  const dispatch = useAppDispatch();
  const text = useAppSelector(getText);
  const isAgreed = useAppSelector(getIsAgreed);

  // biome-ignore lint/correctness/useExhaustiveDependencies: the next screen retries a failed request
  useEffect(() => {
    // Nothing is requested if the text is already in the store, or if the user has agreed and will
    // see no banner.
    if (!text && !isAgreed) dispatch(TextActions.fetchRequest([TEXT_KEY]));
  }, []);
  // `Banner` is a separate component so that its hooks, the one for the Markdown module among
  // them, do not run once the user has agreed.
  return isAgreed ? null : <Banner {...props} text={text} />;
}

function Banner({ componentId, style, text }: Props & { text: string }) {
  const dispatch = useAppDispatch();
  const styles = buildCookieStyles(useRealm().theme);
  // The banner would be empty until the Markdown parser has loaded.
  const { module, hasFailed } = useLazyModule(markdownModule);
  // A failed module load counts as ready, or the notice and its close button would never appear.
  // An empty text keeps the banner hidden even when the module is there.
  const isVisible = text !== '' && (module !== undefined || hasFailed);
  const { animatedValue: opacity } = useAnimation({
    visible: isVisible,
    animationConfig: { duration: 150 },
  });
  // This return has to stay below the hooks, because React needs the same hooks in the same order
  // on each render.
  if (!isVisible) return null;

  return (
    <Animated.View style={[styles.banner, { opacity }, style]}>
      <View style={styles.text}>
        <Markdown componentId={componentId} style={styles.markdown}>
          {text}
        </Markdown>
      </View>
      <Touchable
        onPress={() => dispatch(SessionActions.update({ cookiePolicyAgreed: true }))}
        hitSlop={20}
        accessibilityRole="button"
        accessibilityLabel={getLabel('close')}
        style={styles.close}
      >
        <Icon icon="Close" fill="rgba(255, 255, 255, 0.6)" width={20} height={20} />
      </Touchable>
    </Animated.View>
  );
}

export function buildCookieStyles({ colors, fonts }: RealmTheme) {
  const text = {
    color: StyleMetrics.WHITE_COLOR,
    fontFamily: fonts.secondaryName,
    fontSize: StyleMetrics.FONT_SIZE_SMALLER,
    lineHeight: StyleMetrics.FONT_SIZE_SMALL,
  };
  // The `markdown` part is left out of `StyleSheet.create` because it nests one text style per
  // Markdown element, where the sheet expects flat styles.
  return {
    ...StyleSheet.create({
      banner: {
        position: 'absolute',
        bottom: StyleMetrics.GUTTER_SMALL,
        left: StyleMetrics.GUTTER_SMALL,
        right: StyleMetrics.GUTTER_SMALL,
        zIndex: 10,
        elevation: 1,
        flexDirection: 'row',
        alignItems: 'center',
        padding: StyleMetrics.GUTTER_SMALL,
        borderRadius: 12,
        backgroundColor: tint(colors.background),
      },
      text: { width: '85%' },
      close: { width: '15%', alignItems: 'flex-end' },
    }),
    markdown: {
      paragraph: { ...text, marginTop: 0, marginBottom: 0 },
      link: { ...text, textDecorationLine: 'underline' },
    },
  } as const;
}
