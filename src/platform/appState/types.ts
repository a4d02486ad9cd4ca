/**
 * Defines the app states and the port that each platform implements; onChange returns the function
 * that unsubscribes.
 */
export type AppState = 'active' | 'background' | 'inactive';

export interface AppStatePort {
  current(): AppState;
  onChange(listener: (state: AppState) => void): () => void;
}
