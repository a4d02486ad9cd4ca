/*
 * Derives the text direction from the language in the store and shares it through a context.
 */
import { createContext, memo, type ReactNode, useContext } from 'react';
import { type LanguageAlignment, LanguageAlignments } from '@/services/translations';
import { useAppSelector } from '@/store/hooks';
import { getLanguageAlignment } from '@/store/language/selectors';

interface Layout {
  languageAlignment: LanguageAlignment;
  isRTL: boolean;
}

/**
 * One constant object per direction keeps the context value identical between renders, so
 * switching between two left-to-right languages does not re-render the consumers.
 */
const layouts: Record<LanguageAlignment, Layout> = {
  [LanguageAlignments.LTR]: { languageAlignment: LanguageAlignments.LTR, isRTL: false },
  [LanguageAlignments.RTL]: { languageAlignment: LanguageAlignments.RTL, isRTL: true },
};

/**
 * Consumers outside the provider get the left-to-right layout.
 */
const Context = createContext(layouts[LanguageAlignments.LTR]);

const Provider = memo(function LayoutProvider({ children }: { children: ReactNode }) {
  return <Context value={layouts[useAppSelector(getLanguageAlignment)]}>{children}</Context>;
});

/** The text direction of the selected language. */
export const LayoutContext = { Provider, Context, Consumer: Context.Consumer };

export const useLayout = () => useContext(Context);
