/*
 * Lays out a screen as header, children and footer within one frame. Only the header and frame
 * props are picked out by name; the rest go to the footer, so a prop added to the footer's
 * interface reaches it without a change here.
 */
import type { ReactNode } from 'react';
import { AuthFrame, AuthHeader } from '@/components/forms/frame';
import { AuthenticationFooter, type FooterProps } from './AuthenticationFooter';

interface Props extends FooterProps {
  headerTitle?: string;
  headerDescription?: string;
  showLogo?: boolean;
  isWelcomeScreen?: boolean;
  children?: ReactNode;
}

/** The frame of every screen of this generation. */
export const AuthenticationContainer = ({
  headerTitle,
  headerDescription,
  showLogo,
  isWelcomeScreen,
  children,
  ...footer
}: Props) => (
  <AuthFrame
    hasTopBar
    isWelcome={isWelcomeScreen}
    hasMaxWidth
    footer={<AuthenticationFooter {...footer} />}
  >
    <AuthHeader title={headerTitle} description={headerDescription} showLogo={showLogo} />
    {children}
  </AuthFrame>
);
