/*
 * Shows the welcome text in the shared frame, whose footer supplies the buttons that lead on from
 * here.
 */
import { WelcomeText } from '@/components/forms/frame';
import type { NavigationProps } from '@/navigation';
import { AuthenticationLayout, LOGIN_PATHS } from './AuthenticationLayout';

export const WelcomeContainer = ({ componentId }: NavigationProps) => (
  <AuthenticationLayout componentId={componentId} path={LOGIN_PATHS.WELCOME}>
    <WelcomeText />
  </AuthenticationLayout>
);
