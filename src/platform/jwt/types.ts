export interface JwtPort {
  /** Returns the unverified claims, or null for a malformed token. */
  decode(token: string): Record<string, unknown> | null;
  /** Signs with HS256. */
  sign(claims: Record<string, unknown>, secret: string): Promise<string>;
}
