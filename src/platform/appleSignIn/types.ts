export interface AppleCredential {
  user: string;
  authorizationCode: string | null;
  identityToken: string | null;
}

/** The user's way out is an error too: its message holds "1001", or "E_SIGNIN_CANCELLED_ERROR". */
export interface AppleSignInPort {
  /** The system's own dialog, on iOS. */
  native: {
    isSupported: boolean;
    /** Asks for the name and the e-mail address. The identity token will carry the nonce. */
    signIn(request: { nonce: string }): Promise<AppleCredential>;
    isAuthorised(user: string): Promise<boolean>;
    /** The user has taken the permission back. Answers how to stop listening. */
    onRevoked(listener: () => void): () => void;
  };
  /** The vendor's web page, where there is no such dialog. */
  web: {
    isSupported: boolean;
    signIn(request: {
      clientId: string;
      redirectUri: string;
      state: string;
      nonce: string;
    }): Promise<{ code?: string; id_token?: string; state?: string }>;
  };
}
