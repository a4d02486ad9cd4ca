interface AppleCredential {
  user: string;
  authorizationCode: string | null;
  identityToken: string | null;
}

/** Cancelling rejects with an error whose message contains "1001" or "E_SIGNIN_CANCELLED_ERROR". */
export interface AppleSignInPort {
  /** The system dialog on iOS. */
  native: {
    isSupported: boolean;
    /** Requests the name and the e-mail address. The identity token contains the nonce. */
    signIn(request: { nonce: string }): Promise<AppleCredential>;
    isAuthorised(user: string): Promise<boolean>;
    /** Fires when the user revokes the authorisation. Returns an unsubscribe function. */
    onRevoked(listener: () => void): () => void;
  };
  /** The web sign-in page, for platforms without the system dialog. */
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
