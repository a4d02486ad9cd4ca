/*
 * Turns a screen into a component that can be mounted on its own, with the store, labels, realm
 * and layout supplied around it. The realm arrives through a render callback, so the layout
 * provider and the screen mount once it is truthy.
 */
import type { ComponentType, ReactNode } from 'react';
import { DimensionContext } from '@/components/contexts/DimensionContext';
import { LabelsContext } from '@/components/contexts/LabelsContext';
import { LayoutContext } from '@/components/contexts/LayoutContext';
import { RealmContext } from '@/components/contexts/RealmContext';
import type { Props, ScreenComponent, WrappedScreen } from '@/platform/navigation/types';
import type { AppStore } from '@/store';
import { getTranslations } from '@/store/language/selectors';

export type StoreProvider = ComponentType<{ store: AppStore; children: ReactNode }>;

/** Wraps a screen in the app's providers, and renders nothing until the realm has loaded. */
export function withProviders(
  screen: ScreenComponent,
  StoreProvider: StoreProvider,
  store: AppStore,
): WrappedScreen {
  // The navigation layer passes props on untyped; they are checked where the screen is opened.
  const Screen = screen as ComponentType<Props>;
  // Created once per `withProviders` call. Calling that function during a render would give React
  // a new component type each time and remount the screen.
  function ScreenWithProviders(props: Props) {
    // Read directly from the store, because `StoreProvider` is rendered below this component and
    // is no context for it yet.
    const labels = getTranslations(store.getState());
    return (
      <DimensionContext.Provider>
        <StoreProvider store={store}>
          <LabelsContext value={{ activeLocale: '', labels }}>
            <RealmContext.Provider>
              <RealmContext.Consumer>
                {realm =>
                  realm && (
                    <LayoutContext.Provider>
                      <Screen {...props} />
                    </LayoutContext.Provider>
                  )
                }
              </RealmContext.Consumer>
            </RealmContext.Provider>
          </LabelsContext>
        </StoreProvider>
      </DimensionContext.Provider>
    );
  }
  // The fallback gets its own full set of providers; the recursion ends at a screen that has none.
  const Fallback = screen.Fallback && withProviders(screen.Fallback, StoreProvider, store);
  return Object.assign(ScreenWithProviders, { options: screen.options, Fallback });
}
