/*
 * Reads the alignment of the selected language from the store and shares it as a layout through a
 * React context. Outside the provider, components get the left-to-right layout.
 */
import { createContext, memo, type ReactNode, useContext } from 'react';
import { useSelector } from 'react-redux';
import { type LanguageAlignment, LanguageAlignments } from '../../services/translations';
import { getLanguageAlignment } from '../../store/language/selectors';

interface Layout {
  languageAlignment: LanguageAlignment;
  isRTL: boolean;
}

/**
 * Built once, so the context value keeps its identity until the alignment changes and consumers
 * are not rendered again for nothing.
 */
const layouts: Record<LanguageAlignment, Layout> = {
  [LanguageAlignments.LTR]: { languageAlignment: LanguageAlignments.LTR, isRTL: false },
  [LanguageAlignments.RTL]: { languageAlignment: LanguageAlignments.RTL, isRTL: true },
};

const Context = createContext(layouts[LanguageAlignments.LTR]);

const Provider = memo(function LayoutProvider({ children }: { children: ReactNode }) {
  return <Context value={layouts[useSelector(getLanguageAlignment)]}>{children}</Context>;
});

/** The text direction of the selected language. */
export const LayoutContext = { Provider, Context, Consumer: Context.Consumer };

export const useLayout = () => useContext(Context);
